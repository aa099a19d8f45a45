using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>What the lessons need to know of a battle, and the steps that they report.</summary>
internal sealed class LessonVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        // Scripted battles have neither hints nor tips of this kind.
        [Battle_IsLesson] = _ => ClientBattleControllerBase.Instance is { IS_TUTORIAL_BATTLE: false } battle ? battle.IsLesson : null,
        [Lessons_AreUnfinished] = _ => TutorialFightsV2Popup.IsUnfinished,
        [Battle_Prompt] = Prompt,
        [Battle_CanStrike] = id => CanStrike(TutorialActions.Integer(id)),
        [Battle_IsControllAble] = _ => Screens.currentPanel is BattleInputPanel1 panel && ClientBattleControllerBase.Instance is { } battle
            ? IsOwnTurn(battle) && panel is { currentState: TutorialActionState, isNotPlayingTurnStart: true }
            : null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [TutorialCheat] = action => new TutorialCheatRequestAndResponseHandler(action.strParam1, bool.Parse(action.strParam2)).Send(),
        [ForceSkillCooldownPIA] = With(() => ClientCustomizedBattleController.SpecificInstance, battle => battle.ForceSkillCooldownPIA()),
    };

    private static bool IsCovered => Screens.currentPopup != null || BattleHistoryPopup.Shown is { nowShow: true };

    private static bool IsOwnTurn(ClientBattleControllerBase battle) => battle.runtimeModel is { } model && battle.IsSelf(model.currentPlayerIndex);

    /// <summary>
    /// In the player's own turn: "Action" while they may act, "Wait" while something is being shown, "Aim" while they aim the card that the
    /// index names, and "Confirm" while they are asked whether to use it. Without an index that is any card. In the others' turns: "Watch".
    /// </summary>
    private static string? Prompt(string cardId)
    {
        if (ClientBattleControllerBase.Instance is not { } battle || battle.GetInputPanel() is not { } panel) return null;
        if (!IsOwnTurn(battle)) return battle.runtimeModel is { currentPlayerIndex: >= 0 } && !IsCovered ? "Watch" : null;
        var area = panel.bottomArea;
        if (area.currentState is EBattleBState.CardDistance or EBattleBState.ChooseCharacterOverHead or EBattleBState.CardArea)
        {
            if (cardId != "" && cardId != $"{area.currentCard?.cardBaseExcel?.id}") return null;
            return area.currentState is EBattleBState.CardArea ? "Confirm" : "Aim";
        }
        if (area.currentState != EBattleBState.PlayerIdle || IsCovered) return null;

        // A card that was just played is still in the hand until the room's event arrives.
        var isAsked = !MPClientWrapperBase.Instance.IsWaiting && battle.runtimeModel.modelState == EBattleModelState.AcceptInputAction
            && battle.playerInputs[battle.runtimeModel.currentPlayerIndex].controllerState == EBattleModelState.AcceptInputAction;
        return isAsked && (panel.isNotPlayingTurnStart || battle.isReconnectController) ? "Action" : "Wait";
    }

    /// <summary>Whether the player holds the card, or has that skill ready, can pay for it, and has a rival within its reach.</summary>
    private static bool CanStrike(int? cardId)
    {
        if (ClientBattleControllerBase.Instance is not { } battle || battle.GetSelfPlayerBase() is not { currentSlot: { } slot } player) return false;
        var skill = player.activeSkillCard;
        var card = skill.cardBaseExcel?.id == cardId && skill.IsSkillUsable
            ? skill
            : player.cardControl.hands.Values.FirstOrDefault(held => held.cardBaseExcel?.id == cardId);
        if (card is null || card.GetCost() > player.currentMana || !player.GetAbleToControlChar()) return false;
        var range = card.GetTargetType() == EBattleTargetType.Self ? card.GetArea() : card.GetDistance();
        var reach = MapDistanceComputer.GetAllowPosition(battle.dataModel.mapData, slot.GetCoordinate(), player.currentDirection, range);
        return battle.dataModel.alivePlayers.Exists(rival => rival != player && reach.Exists(place => place.GetCoordinate() == rival.Place));
    }
}
