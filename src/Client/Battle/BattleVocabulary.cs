/*
 * Gives tutorial scripts their battle words: OwnValues answers conditions and OwnActions carries
 * out steps. Most values go through Battle, which yields null unless the player's ELO is low
 * enough or the connection is Tutorial or Mission; without an Account the ELO comparison is false,
 * so only the connection counts. Actions use the controller instance, the panels or Screens
 * directly and so aren't bound by that limit.
 */
using Engine;
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

internal sealed class BattleVocabulary : TutorialVocabulary
{
    /// <summary>
    /// A null answer means that there is nothing to look at, which differs from false:
    /// Battle_HasCardInHand gives null for an unreadable card id or a missing player, and false
    /// only when the hand lacks the card. Battle_Controller_Exist asks for the instance itself, so
    /// it also notices battles that the Battle property hides.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [Battle_Controller_Exist] = _ => ClientBattleControllerBase.Instance is null ? null : "",
        [Battle_TurnCount] = _ => Battle?.runtimeModel.turnCount,
        [Battle_Controller_State] = _ => Battle?.runtimeModel.modelState,
        [Battle_LastDAHandler] = _ => Battle?.runtimeModel.LastDA()?.ToString(),
        [Battle_CampaignID] = _ => Battle?.campaignController.campaignID,
        [Battle_IsYourTurn] = _ => Battle is { } battle ? battle.playerInputs.GetValueOrDefault(battle.runtimeModel.currentPlayerIndex)?.isSelf : null,
        [Battle_HasCardInHand] = id =>
            TutorialActions.Integer(id) is { } card ? CurrentPlayer?.cardControl.hands.Values.Any(held => held.cardBaseExcel?.id == card) : null,
        [Battle_FreeDeck_TopCard_ID] = _ => CurrentPlayer?.GetSlotDeckFirstCard()?.cardBaseExcel?.id,
        [Battle_IsCurrentP_SkillUsable] = _ => CurrentPlayer?.activeSkillCard.IsSkillUsable,
        [Battle_Player_CurrentSlot] = _ => CurrentPlayer?.currentSlot?.slotEffect?.GetType().Name,
        [Battle_WonderUI_IsChoosing] = _ => Battle is not null && Screens.currentPopup is BattleWonderBuildPanel popup ? popup.isInChoosingPanel : null,
        [Battle_New_Control_State] = _ => Battle is not null && InputPanel() is { } panel ? panel.bottomArea.currentState : null,
        [Tutorial_Spec_State] = _ => Battle is null ? null : LocalData.Tutorial_Spec_State,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [FreezeMapObject] = With(() => ClientBattleControllerBase.Instance, _ => DisplayerHandler.Instance.FreezeMapObject()),
        [DisFreezeMapObject] = With(() => ClientBattleControllerBase.Instance, _ => DisplayerHandler.Instance.DisFreezeMapObject()),
        [SuspendDAHandler] = With(() => ClientBattleControllerBase.Instance as IPausableBattle, battle => battle.SuspendDAHandler()),
        [ResumeDAHandler] = With(() => ClientBattleControllerBase.Instance as IPausableBattle, battle => battle.ResumeDAHandler()),
        [SuspendWonderPopup] = _ => Screens.SuspendPopupOnTime<BattleWonderBuildPanel>(),
        [RebirthWonderPopup] = _ => AskForWonderAgain(),
        [Battle_ForceAction] = action =>
        {
            // Without a battle that can force actions the step does nothing. An unreadable first
            // parameter switches forcing off, whereas an unreadable second one leaves the current
            // action ID as it was. The inputs are refreshed last, after both values are set.
            if (ClientBattleControllerBase.Instance is not IForcingBattle battle) return;
            battle.SetIsForceAction = TutorialActions.Boolean(action.strParam1) ?? false;
            if (TutorialActions.Integer(action.strParam2) is { } step) battle.SetCurrentForceActionID = step;
            ClientBattleControllerBase.Instance.RefreshInputs(EUIType.Dice);
        },
        [Set_Battle_Option_Related_Button] = With(InputPanel, panel => panel.SetLeftButtonsActive(isShown: true)),
        [CloseForceActionHint] = With(InputPanel, panel => panel.SetForceActionMask(isActive: false)),
        [SetBattleUIGrey] = _ => SetGrey(isGrey: true),
        [ResumeBattleUIGrey] = _ => SetGrey(isGrey: false),
    };

    /// <summary>The battle that conditions may look into: any battle of a beginner, otherwise only scripted ones.</summary>
    private static ClientBattleControllerBase? Battle =>
        ClientBattleControllerBase.Instance is { runtimeModel: not null } battle
        && (Account?.ELO <= GameDefinitions.Instance.SPECIAL_FIRST_AI_ELO
            || battle.GetConnectionType() is EBattleConnectionType.Tutorial or EBattleConnectionType.Mission)
            ? battle : null;

    /// <summary>
    /// An index outside the list of players gives null, not an exception.
    /// </summary>
    private static PlayerBase? CurrentPlayer => Battle?.runtimeModel is { } model ? model.players.ElementAtOrDefault(model.currentPlayerIndex) : null;

    /// <summary>
    /// Asks whether the panel exists before getting it, so callers have to expect null.
    /// </summary>
    private static BattleInputPanel1? InputPanel() => Screens.IsPanelExist<BattleInputPanel1>() ? Screens.GetPanel<BattleInputPanel1>() : null;

    private static void AskForWonderAgain()
    {
        // Needs both halves of a held-back popup: the wonder action and the callback that asks for
        // it.
        if (Screens is not { suspendParam1: SelectBuildWonderDA, suspendParam2: { } ask }) throw new InvalidOperationException("No wonder popup is held back");
        // Cleared before the callback runs, so that anything it holds back anew isn't wiped
        // afterwards. The callback itself survives in the local variable.
        Screens.RememberSuspendPopupStats(null, null);
        ask();
        TutorialRuntimeManager.instance!.ForceToNextLeaf();
    }

    private static void SetGrey(bool isGrey)
    {
        // Either part may be missing, and the other is still recoloured.
        foreach (var part in (Component?[])[InputPanel(), ClientBattleControllerBase.Instance?.transBattlePlane])
        {
            if (part == null) continue;
            // The grey component is added at the first greying and reused later, so repeated calls
            // don't pile them up. A part that never had one needs no restoring.
            if (part.GetComponent<AllImageColorGrey>() is { } grey) grey.SetAllImageColorGrey(isGrey);
            else if (isGrey) part.Object.AddComponent<AllImageColorGrey>().SetAllImageColorGrey(isGrey);
        }
    }
}
