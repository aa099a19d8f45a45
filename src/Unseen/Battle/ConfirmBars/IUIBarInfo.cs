using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Describes a confirm bar.</summary>
public interface IUIBarInfo
{
    /// <summary>The point of the stage that the bar stands over.</summary>
    Vector3 Pos { get; }
}

/// <summary>A bar that the player can click.</summary>
public abstract class SelectableBarInfo : IUIBarInfo, IUISelectable
{
    public Vector3 Pos { get; set; }

    public bool IsSelected { get; set; }

    public void ResetEvent() => IsSelected = false;

    /// <summary>Completes when the bar has been clicked.</summary>
    public async Task GetSelect(CancellationToken token = default)
    {
        while (!IsSelected) await Delay.NextFrame(token);
    }
}

public class PlayerConfrimBarInfo : SelectableBarInfo;

public class TargetChooseBarInfo : SelectableBarInfo;
