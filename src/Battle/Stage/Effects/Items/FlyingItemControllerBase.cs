/*
 * Times a flight and ends the effect on arrival. SetCastingAndTargetPosition fixes both ends and
 * calls InitController, which starts the clock; OnFixedStep then calls Fly until endTime is
 * reached. Fly is empty here, so a derived class supplies the path; without one the object waits
 * at the start and jumps to the end.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Flies from the current player's cell to the target; the effect is over when it arrives.</summary>
public class FlyingItemControllerBase : ItemControllerBase
{
    /// <summary>Seconds.</summary>
    public float flyTime;

    [NotCopied] protected Vector3 startPosition;
    [NotCopied] protected Vector3 endPosition;
    [NotCopied] protected bool isInit;
    [NotCopied] protected double endTime;
    [NotCopied] protected double startTime;

    public override void SetCastingAndTargetPosition(Vector2 castingPos, Vector2 targetPos)
    {
        this.castingPos = castingPos;
        this.targetPos = targetPos;
        // Lets InitController start the clock again, even if an earlier flight is still under way.
        isInit = false;
        objectEffectWithTrigger = GetComponent<ObjectEffectWithTrigger>();
        SetStartPos();
        SetEndPos();
        InitController();
    }

    public override void InitController()
    {
        if (isInit) return;
        isInit = true;
        Transform.Position = startPosition;
        startTime = Clock.GameTime;
        endTime = startTime + flyTime;
    }

    protected virtual void SetStartPos()
    {
        if (CurrentSlot is { } slot) startPosition = BattleDisplayUtilities.getPositionByGridSlot(slot.x, slot.y);
    }

    protected virtual void SetEndPos() => endPosition = BattleDisplayUtilities.GetPositionOnBoard(targetPos);

    protected virtual void Fly() { }

    protected override void OnFixedStep()
    {
        if (!isInit) return;
        if (Clock.GameTime < endTime)
        {
            Fly();
            return;
        }
        // Cleared before OnFinish, so that the arrival is handled once per flight.
        isInit = false;
        Transform.Position = endPosition;
        if (objectEffectWithTrigger != null) objectEffectWithTrigger.OnFinish();
    }
}
