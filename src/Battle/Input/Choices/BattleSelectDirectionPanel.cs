using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Stands on the board around the player who must choose a way at a fork.</summary>
public class BattleSelectDirectionPanel : UIPanelBase
{
    /// <summary>How far the buttons stand from the middle, in slots.</summary>
    private const float Distance = 1.5f;

    [Part] public SceneObject btnUp = null!;
    [Part] public SceneObject btnDown = null!;
    [Part] public SceneObject btnLeft = null!;
    [Part] public SceneObject btnRight = null!;
    private Action<EDirection>? onClickCallback;

    public void SetData(List<EDirection> directions, Action<EDirection>? onClickCallback)
    {
        ReadOnlySpan<(EDirection, SceneObject)> buttons = [(EDirection.Up, btnUp), (EDirection.Down, btnDown),
            (EDirection.Left, btnLeft), (EDirection.Right, btnRight)];
        foreach (var (direction, button) in buttons)
        {
            button.Active = directions.Contains(direction);
            if (button.Active) PutOnItsWay(button.Transform, direction);
        }
        this.onClickCallback = onClickCallback;
    }

    /// <summary>The buttons come up on the board, where players click while their hero walks.</summary>
    public override void OnShow()
    {
        base.OnShow();
        IgnorePressesUntilPause();
    }

    public void OnClick_DirectionUp() => OnClick_AnyDirection(EDirection.Up);

    public void OnClick_DirectionDown() => OnClick_AnyDirection(EDirection.Down);

    public void OnClick_DirectionLeft() => OnClick_AnyDirection(EDirection.Left);

    public void OnClick_DirectionRight() => OnClick_AnyDirection(EDirection.Right);

    public void OnClick_AnyDirection(EDirection direction)
    {
        var answer = onClickCallback;
        Hide();
        answer?.Invoke(direction);
    }

    /// <summary>The question may also end without a click: the time is up, or the player gives up.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsOpen && ClientBattleControllerBase.Instance is { runtimeModel.modelState: not EBattleModelState.AcceptDirectionAction }) Hide();
    }

    /// <summary>The button lies on the way that it stands for, and points along it.</summary>
    private void PutOnItsWay(Transform button, EDirection direction)
    {
        // The directions' numbers say where they lead: 23 is one to the right in the same row.
        var next = new Vector2(((int)direction % 10) - 2, ((int)direction / 10) - 2);
        var way = BattleDisplayUtilities.GetPositionOnBoard(next) - BattleDisplayUtilities.GetPositionOnBoard(Vector2.Zero);
        var place = Transform.InverseTransformPoint(Transform.Position + (way * Distance));
        button.LocalPosition = place with { Z = 0 };
        button.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(place.Y, place.X)));
    }
}
