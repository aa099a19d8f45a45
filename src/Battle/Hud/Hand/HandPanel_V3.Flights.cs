using Engine;

namespace ZarnGame.Battle;

// Cards that leave the hand, and those that rivals play.
public partial class HandPanel_V3
{
    /// <summary>The pattern of a rival's card.</summary>
    public SceneObject? replayBattleCardPrefab;

    /// <summary>A rival's card appears in the middle of the screen; otherwise at its player.</summary>
    public bool useVer2 = true;

    /// <summary>A played card isn't seen any more; it flies from its place when its use is shown.</summary>
    public void LeaveHand(BattleCardBehaviourBase widget)
    {
        if (widget is NextGenerationBattleCard card) _dealer.LetGo(card);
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
        if (!useVer2 && QuibSlotController.GetPlayerPos(play.playerIndex, out var head) && StagePlaces.TryGetOnCanvas(head, out var start))
            widget.Transform.Position = start;
        flying.Add(widget.Object);
        widget.StartUseCardAnim(
            used =>
            {
                Land(used.Object);
                onFinish?.Invoke();
            },
            useVer2);
    }

    public void SkillCardReadyAnimation(SkillCooldownDA cooldown, Action? onFinish) =>
        Fly(ShowReadySkill(activeSkillCard, onFinish, activeSkillCard.SetUsableState), onFinish);

    /// <summary>The own hand has nothing to show for a replayed card.</summary>
    public void ReplayCardFlyin() { }
}
