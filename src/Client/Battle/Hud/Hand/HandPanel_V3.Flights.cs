using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame;

// Cards that fly over the screen: played, gained, and those of rivals.
public partial class HandPanel_V3
{
    /// <summary>The pattern of a rival's card.</summary>
    public SceneObject? replayBattleCardPrefab;

    // Seconds at normal speed
    public float Card_FadeOutTime = 0.25f;
    public float Card_FlyAboveHeadTime = 0.33f;
    public float Card_AfterFlyAboveHead_Delay = 0.5f;
    public float Card_FlyToCenterOfScreenTime = 0.33f;
    public float Card_AfterFlyToCenterOfScreen_Delay = 0.7f;
    public float Card_FlyToHandTime = 0.33f;
    public float Card_AfterFlyToHand_Delay = 0.25f;

    /// <summary>A rival's card appears in the middle of the screen; otherwise at its player.</summary>
    public bool useVer2 = true;

    /// <summary>Where cards were let go, the oldest first.</summary>
    [NotCopied] private readonly List<Vector3> cardReleasePoints = [];

    /// <summary>Cards in the air.</summary>
    [NotCopied] private readonly List<SceneObject> flying = [];

    private static float Speed => ConnectionController.BattleAnimSpeed;

    private static Vector3 MiddleOfScreen => OverlapUIManager.Instance.myCanvas.Transform.Position;

    public void SetCardReleasePoint(Vector3 position) => cardReleasePoints.Add(position);

    /// <summary>A played card isn't seen any more; it flies from its place when its use is shown.</summary>
    public void LeaveHand(BattleCardBehaviourBase widget)
    {
        SetCardReleasePoint(widget.Transform.Position);
        widget.SetCardNowOperateType(EOperateType.UsedNotVerify);
    }

    /// <summary>The card wasn't played after all.</summary>
    public void ComeBack(BattleCardBehaviourBase widget)
    {
        if (cardReleasePoints.Count > 0) cardReleasePoints.RemoveAt(cardReleasePoints.Count - 1);
        widget.SetCardNowOperateType(EOperateType.Idle);
        widget.ShowCard();
    }

    /// <summary>The own card flies to the player it is meant for.</summary>
    public void UseCardAnimtion(PlayCardDA play, Action? onFinish)
    {
        var from = MiddleOfScreen;
        if (cardReleasePoints.Count > 0)
        {
            from = cardReleasePoints[0];
            cardReleasePoints.RemoveAt(0);
        }
        var isForPlayer = play.playCard.GetTargetType() is >= EBattleTargetType.AnyPlayer and <= EBattleTargetType.Self;
        var slot = ClientBattleControllerBase.Instance?.GetDisplaySlot(play.input.targetSlot.x, play.input.targetSlot.y);
        if (!isForPlayer || slot == null || !StagePlaces.TryGetOnCanvas(slot.Transform.Position, out var target)) onFinish?.Invoke();
        else Fly(UseOwnCard(MakeFlyingCard(play.playCard), from, target, onFinish), onFinish);
    }

    /// <summary>Others see a rival's card for a moment; a secret one only from behind.</summary>
    public void EnemyUseCardAnimtion(PlayCardDA play, Action? onFinish)
    {
        if (replayBattleCardPrefab == null || ClientBattleControllerBase.Instance is not { } battle)
        {
            onFinish?.Invoke();
            return;
        }
        var widget = SceneObject.Instantiate(replayBattleCardPrefab, Panel.Transform).GetComponent<BattleUseCard>()!;
        var isSecret = play.playCard.cardBaseExcel is { cardFuncType: ECardFuncType.Secret };
        widget.SetData(battle.dataModel.getPlayer(play.playerIndex), play.playCard, EBattleCard1Type.Animation, isSecret);
        if (!useVer2 && QuibSlotController.GetPlayerPos(play.playerIndex, out var head) && StagePlaces.TryGetOnCanvas(head, out var start)) widget.Transform.Position = start;
        flying.Add(widget.Object);
        widget.StartUseCardAnim(
            used =>
            {
                Land(used.Object);
                onFinish?.Invoke();
            },
            useVer2);
    }

    /// <summary>From the hero by way of the middle of the screen into the hand.</summary>
    public void GainCard(GainOneCardDA gain, BattleCharacter character, ECardGetType way, Action? onFinish)
    {
        if (gain.card is { } card) Fly(TakeCard(MakeFlyingCard(card), character, onFinish), onFinish);
        else onFinish?.Invoke();
    }

    /// <summary>No card stays in the air when the panel goes.</summary>
    public void DropFlyingCards()
    {
        foreach (var card in flying.ToList()) Land(card);
    }

    private IEnumerator UseOwnCard(NextGenerationBattleCard card, Vector3 from, Vector3 target, Action? onFinish)
    {
        card.ShowCard_GlobalPos(from);
        card.MoveTo(target, Vector3.Zero, Card_FadeOutTime / Speed);
        yield return new BattleUseWaitForSec(Card_FadeOutTime);
        card.FadeOut(faded => Land(faded.Object));
        onFinish?.Invoke();
    }

    private IEnumerator TakeCard(NextGenerationBattleCard card, BattleCharacter character, Action? onFinish)
    {
        card.ShowCard_GlobalPos(StagePlaces.TryGetOnCanvas(character.Transform.Position, out var feet) ? feet : MiddleOfScreen);
        card.MoveTo(StagePlaces.TryGetOnCanvas(character.headPos.Position, out var head) ? head : MiddleOfScreen, Vector3.Zero, Card_FlyAboveHeadTime / Speed);
        yield return new BattleUseWaitForSec(Card_AfterFlyAboveHead_Delay);
        card.MoveTo(MiddleOfScreen, Vector3.Zero, Card_FlyToCenterOfScreenTime / Speed);
        yield return new BattleUseWaitForSec(Card_AfterFlyToCenterOfScreen_Delay);
        card.MoveTo(handCalculator.GetPosition(0), handCalculator.GetAngle(0), Card_FlyToHandTime / Speed);
        yield return new BattleUseWaitForSec(Card_AfterFlyToHand_Delay);
        Land(card.Object);
        onFinish?.Invoke();
    }

    /// <summary>The battle waits for the end, whatever happens to the flight.</summary>
    private void Fly(IEnumerator flight, Action? onFinish) => StartRoutine(flight).WhenEnded(routine =>
    {
        if (routine.State != RoutineState.Done) onFinish?.Invoke();
    });

    private NextGenerationBattleCard MakeFlyingCard(AbstractZarnCardBase card)
    {
        var widget = SceneObject.Instantiate(battleCardPre, Panel.Transform).GetComponent<NextGenerationBattleCard>()!;
        widget.Object.Active = true;
        widget.SetData(OwnPlayer, card, EBattleCard1Type.Animation);
        widget.SetRaycastTarget(false);
        flying.Add(widget.Object);
        return widget;
    }

    private void Land(SceneObject card)
    {
        flying.Remove(card);
        Destroy(card);
    }
}
