/*
 * Lets the player aim a card at a slot or, if AimsAtWonders, at a wonder. OnStart marks the reach
 * and opens the bar with the prompt; SyncUpdate then previews what lies under the pointer. A click
 * is checked again on its own, and only one that passes writes targetSlot or otherParam1 to
 * CardInput and goes to the next step. Refused clicks keep the player in this step and tell the
 * reason where there is one.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The player taps a slot or a wonder within the card's reach.</summary>
public class BattleBState_CardDistance : BattleBState_SkillBase
{
    /// <summary>
    /// What the last preview was made for. SyncUpdate compares with it, so that marks are only
    /// redone when the pointer reaches something else.
    /// </summary>
    private BoardPointer hovered;

    protected override bool cardGeneralSelect => true;

    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        Panel.KestrandeSlot_Distance(Card, CardInput);
        if (OverlapUIManager.Instance.PopupDirectly<BattleCardControlArea>(showWithTransparentPanel: true) is not { } bar) return;
        bar.delegate_next = OnClick_Skill_NextStep;
        bar.delegate_prev = OnClick_Skill_PrevStep;
        bar.SetData(DescribeCard(), showPrev: true, showNext: false, showbuttons: false, Vector3.One);
        cardView = bar.cardView;
        cardView.Show(Card, Panel.Executor.ownPlayer, HasTarget && HitsBeside ? $"{WantedTarget} {Say("BesideHit")}" : WantedTarget);
        hovered = default;
    }

    /// <summary>Frames the slot or wonder that a click would choose, and marks what the card would hit there.</summary>
    public override void SyncUpdate()
    {
        var under = UnderPointer();
        if (under == hovered) return;
        hovered = under;
        // An index of -1 stands for no wonder, also when the one under the pointer doesn't suit
        // the card.
        if (AimsAtWonders) Panel.Kestrande_SetSelectWonder(under.Wonder is { wonder: { } wonder } && MayAimAt(wonder) ? wonder.index : -1);
        else if (under.Slot is { } slot && Accepts(slot))
        {
            Panel.Kestrande_SetSelectSlot(slot.x, slot.y);
            ShowHits(AimedAt(slot));
        }
        else
        {
            // Frame and hits of the slot that was left must go, or they would promise a choice
            // that a click here doesn't make.
            if (QuibSlotController.instance is { } marks) marks.ClearSelectMarks();
            ShowHits(null);
        }
    }

    public override void OnClick_Slot(MapSlotBehavior slot)
    {
        if (AimsAtWonders)
        {
            Miss();
            return;
        }
        var aimed = AimedAt(slot);
        Panel.Kestrande_SetSelectSlot(slot.x, slot.y);
        // The slot is framed already, so a refused click still shows which slot the reason is
        // about.
        if (Refusal(aimed) is { } reason)
        {
            if (QuibSlotController.instance is { } marks) marks.SetArrowOnSlot(slot.x, slot.y);
            // Only a slot out of reach gets the hint to aim beside it; any other refusal shows its
            // own reason.
            var isTooFar = Card.checkUsingForKestrade(Battle, aimed) == GameOPResultCode.BattleCard_DistanceNotViable;
            // On the bar: at the click, it would cover the lit slots.
            if (isTooFar && HitsBeside && IsHitFromBeside(aimed.targetSlot)) cardView!.promptText.Content = Say("HitFromBeside");
            else ShowRefusal(reason);
            return;
        }
        // A slot that the script doesn't allow is passed over without a message, and CardInput
        // isn't given the new slot.
        if (!ScriptedInput.AllowsSlot(slot)) return;
        CardInput.targetSlot = aimed.targetSlot;
        OnClick_Skill_NextStep();
    }

    public override void OnClick_Wonder(WonderBehavior view)
    {
        if (view.wonder is not { } wonder) return;
        if (!AimsAtWonders)
        {
            Miss();
            return;
        }
        Panel.Kestrande_SetSelectWonder(wonder.index);
        if (wonder.ownRace == -1) return;
        if (!MayAimAt(wonder))
        {
            // Tells two refusals apart: a wonder that is available but doesn't suit the card gets
            // a text, any other an empty one.
            var isOfRightTeam = Card.GetAvailableWonders(Battle.dataModel, CardInput).ContainsKey(wonder.index);
            ShowRefusal(isOfRightTeam ? GameOPResultCode.BattleWonder_WonderNotSuitable.getDisplayString() : "");
            return;
        }
        // BattleBState_CardArea compares this index with the wonder clicked there to confirm.
        CardInput.otherParam1 = wonder.index;
        OnClick_Skill_NextStep();
    }

    public override void OnClick_Nothing() => Miss();

    /// <summary>Enemies hide the slots that they stand on, so that no bright one may be seen.</summary>
    protected override string WantedTarget => !HasTarget ? Say(NoTarget)
        : AreOnlyEnemiesLit ? Want($"{EBattleTargetType.EnemyPlayer}")
        : base.WantedTarget;

    /// <summary>
    /// Gives the key of the text for an empty reach. A ReconstructionCard with only one allowed
    /// wonder type, for example, gets NoOtherWonder.
    /// </summary>
    private string NoTarget => !AimsAtWonders ? "NoSlot"
        : Card is ReconstructionCard && WonderActionGetter.Instance.getAllowWonderType(Battle.dataModel.arenaData).Count < 2 ? "NoOtherWonder"
        : "NoWonder";

    /// <summary>
    /// The count must be checked, since TrueForAll is true for an empty list. Two lit slots with an
    /// enemy on each give true; a third without one gives false.
    /// </summary>
    private bool AreOnlyEnemiesLit => !AimsAtWonders && ClientBattleControllerBase.Instance is { } battle
        && SlotsOf(battle).Where(Accepts).ToList() is { Count: > 0 } lit
        && lit.TrueForAll(slot => Battle.dataModel.getEnemyPlayer(CardInput.casterIndex).Exists(enemy => enemy.Place == new MapSlotCoordinate(slot.x, slot.y)));

    /// <summary>
    /// Without a running battle, slots can't be checked, and a target is taken to exist.
    /// </summary>
    private bool HasTarget => AimsAtWonders
        ? Battle.dataModel.mapData.runtimeWonderObjects.Values.Any(MayAimAt)
        : ClientBattleControllerBase.Instance is not { } battle || SlotsOf(battle).Any(Accepts);

    /// <summary>
    /// With a range of 0, these shapes cover only their middle, so nothing beside it could be hit.
    /// </summary>
    private bool HitsBeside => Card.GetTargetType() == EBattleTargetType.AnySpace
        && Card.GetArea() is { range: > 0, rule: EDistanceRule.Cross or EDistanceRule.Diamond or EDistanceRule.RectangleDistance };

    private static IEnumerable<MapSlotBehavior> SlotsOf(ClientBattleControllerBase battle) =>
        battle.slotBehaTable.Values.SelectMany(static column => column.Values);

    /// <summary>
    /// Tries each slot that may be aimed at. If (3, 0) is too far, but the hits for an accepted (2,
    /// 0) contain it, the answer is true. An empty place gives false, as there is nobody to hit.
    /// </summary>
    private bool IsHitFromBeside(MapSlotCoordinate place) => ClientBattleControllerBase.Instance is { } battle && HoldsTarget(place)
        && SlotsOf(battle).Any(slot => Accepts(slot) && QuibSlotController.HitsOf(Card, AimedAt(slot)).Contains(place));

    private bool HoldsTarget(MapSlotCoordinate place) => Battle.dataModel.mapData.getSlot(place)?.slotNPC is not null
        || Battle.dataModel.getEnemyPlayer(CardInput.casterIndex).Exists(enemy => enemy.Place == place);

    /// <summary>
    /// Preview, click and prompt share this check, so that they agree on which wonders can be
    /// chosen.
    /// </summary>
    private bool MayAimAt(WonderSundry wonder) => Card.FitsWonder(wonder, Battle.dataModel, CardInput);
}
