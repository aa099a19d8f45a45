using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A button over a point of the stage, by which the player confirms what stands there.</summary>
[NeedsRect]
public abstract class UI3DBar : Component
{
    /// <summary>In pixels.</summary>
    private const float AbovePoint = 50;

    /// <summary>As a share of the window's height. Over a hero on the topmost slot the button would leave the window.</summary>
    private const float HighestFoot = 0.9f;

    [NotCopied] public Action<UI3DBar>? OnDisableEvent;
    [NotCopied] private SelectableBarInfo? _barInfo;

    public abstract Task SetUpData(IUIBarInfo info);

    public void Select() => _barInfo?.IsSelected = true;

    protected Task StandOver(SelectableBarInfo info)
    {
        _barInfo = info;
        Place(info);
        return Task.CompletedTask;
    }

    /// <summary>The point moves when the window changes its shape.</summary>
    protected override void OnLateFrame()
    {
        if (_barInfo is not null) Place(_barInfo);
    }

    private void Place(SelectableBarInfo info)
    {
        var canvas = Screens.myCanvas;
        var point = ScreenPoints.FromWorld(info.Pos, Camera.Main) + new Vector2(0, AbovePoint);
        point.Y = Math.Min(point.Y, Object.World.Screen.Height * HighestFoot);
        if (ScreenPoints.ToWorld(canvas.Transform, point, canvas.Camera, out var place)) Transform.Position = place;
    }

    protected override void OnDisabled() => OnDisableEvent?.Invoke(this);
}

public class UIPlayerConfirm3DBar : UI3DBar
{
    public override Task SetUpData(IUIBarInfo info) =>
        StandOver(info as PlayerConfrimBarInfo ?? throw new ArgumentException("[UIPlayerConfirm3DBar.SetUpData] IUIBarInfo wrong type."));
}

public class UITargetConfirm3DBar : UI3DBar
{
    public override Task SetUpData(IUIBarInfo info) =>
        StandOver(info as TargetChooseBarInfo ?? throw new ArgumentException("[UITargetConfirm3DBar.SetUpData] IUIBarInfo wrong type."));
}
