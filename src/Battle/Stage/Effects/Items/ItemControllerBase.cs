using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Decides where an effect stands on the board; classes derived from this one let it move.</summary>
public class ItemControllerBase : ZarnGameObject
{
    /// <summary>Cells of the board.</summary>
    [NotCopied] public Vector2 castingPos;
    [NotCopied] public Vector2 targetPos;

    [NotCopied] protected ObjectEffectWithTrigger? objectEffectWithTrigger;

    /// <summary>Where the current player stands, as far as the battle has been shown.</summary>
    public static MapGridSlot? CurrentSlot =>
        ClientBattleControllerBase.Instance?.runtimeModel is { } model ? model.getPlayer(model.currentPlayerIndex)?.currentSlot : null;

    public virtual void SetCastingAndTargetPosition(Vector2 castingPos, Vector2 targetPos)
    {
        this.castingPos = castingPos;
        this.targetPos = targetPos;
        SetPosition(targetPos);
        InitController();
    }

    public virtual void InitController() { }

    public virtual void SetPosition(Vector2 pos) => Transform.Position = BattleDisplayUtilities.GetPositionOnBoard(pos);
}
