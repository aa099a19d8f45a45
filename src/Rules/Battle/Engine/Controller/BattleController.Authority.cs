namespace ZarnGame;

// The duties of the battle's authority: it validates every input and never waits for a player indefinitely.
public partial class BattleController
{
    /// <summary>After this many refused inputs in a row, the controller acts for the player.</summary>
    private const int PatienceWithRefusals = 5;

    private int m_refusals;

    /// <summary>The entry point for inputs from another machine.</summary>
    /// <param name="seat">The player whose connection delivered the input.</param>
    /// <returns>The reason for a refusal, or success if the input was queued.</returns>
    public GameOPResultCode ReceivePlayerInput(int seat, PlayerInputActionBase pia)
    {
        if (pia.IsServerSendOnly || pia.ClaimsRights || SeatOf(pia) != seat || IsForbiddenTest(pia)) return GameOPResultCode.BattlePIA_ErrorPlayer;
        pia.isServerForceAction = false;
        pia.ResetResultCode();
        var result = Judge(pia);
        if (result.IsGeneralSuccsess()) EnqueuePlayerInputAction(pia);
        return result;
    }

    public static int SeatOf(PlayerInputActionBase pia) => pia switch
    {
        ConcedePIAction concession => concession.concederIndex,
        StartGame_ChooseBless_PIAction choice => choice.playerIndex,
        _ => pia.playerIndex,
    };

    /// <summary>A test input carries arbitrary display actions, so no other machine may send one. Scripted fights may set a cooldown.</summary>
    private bool IsForbiddenTest(PlayerInputActionBase pia) => pia is TestPIAction || (pia is TestSkillCooldownPIAction cooldown
        && (dataModel.getPlayer(cooldown.casterIndex) == null
            || battleSetting.gameMode is not (EGameMode.FirstTutorial or EGameMode.BattleCampaign or EGameMode.BattleCampaignAsPVP)));

    private void CountRefusals(PlayerInputActionBase pia, GameOPResultCode result)
    {
        if (result.IsGeneralSuccsess()) m_refusals = 0;
        else if (battleSetting.isServer && !pia.IsServerSendOnly && SeatOf(pia) == dataModel.currentPlayerIndex
            && ++m_refusals >= PatienceWithRefusals)
        {
            m_refusals = 0;
            ActForPlayers();
        }
    }

    /// <summary>Answers the open prompt for a player who doesn't: throws the dice, declines, or takes the first option.</summary>
    public void ActForPlayers()
    {
        foreach (var pia in MakeAnswers().ToList())
        {
            pia.isServerForceAction = true;
            EnqueuePlayerInputAction(pia);
        }
    }

    protected IEnumerable<PlayerInputActionBase> MakeAnswers()
    {
        var current = dataModel.currentPlayerIndex;
        switch (dataModel.modelState)
        {
            case EBattleModelState.WaitingSystemAction or EBattleModelState.AcceptInputAction when current >= 0:
                yield return new RollDicePIAction(current);
                break;
            case EBattleModelState.ChooseBless:
                foreach (var index in playerInputs.Keys.Where(index => !startGamePlayerSelection.ContainsKey(index)))
                    yield return new StartGame_ChooseBless_PIAction(index, GameDefinitions.Instance.EMPTY_BLESS_NAME);
                break;
            case EBattleModelState.AcceptDirectionAction when OpenQuestion<SelectDirectionDA>() is { } question:
                yield return new SelectDirectionPIAction(
                    question.controllerPlayerIndex, question.targetPlayerIndex, question.direction[0]);
                break;
            case EBattleModelState.AcceptBuildingWonder when OpenQuestion<SelectBuildWonderDA>() is { } question:
                yield return new ConstructWonderPIAction(
                    question.controllerPlayerIndex, question.targetWonderIndex, EWonderType.Empty, question.originLevel,
                    isNotBuild: true, wonderSkinId: "", manaNotEnoughToBuild: false);
                break;
            case EBattleModelState.AcceptBuyIngredient when OpenQuestion<SelectBuyIngredientDA>() is { } question:
                yield return new BuyIngredientPIAction(
                    question.controllerPlayerIndex, question.ingredientName, question.accquireAmount, question.requireMana,
                    buyIngredientOrNot: false);
                break;
            case EBattleModelState.AcceptDiscard when dataModel.getCurrentPlayer() is { } player:
                var fromHand = player.GetPlayerFirstCardInHand();
                if ((fromHand ?? player.GetSlotDeckFirstCard()) is { } card)
                    yield return new DiscardPIAction(current, card.controlIndex, isFromSlotDeck: fromHand == null);
                else yield return new SyncChangeTurnPIAction();
                break;
        }
    }
}
