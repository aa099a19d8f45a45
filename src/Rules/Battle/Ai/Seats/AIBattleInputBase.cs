/*
 * Answers each prompt of the battle for a computer player. Card decisions run asynchronously
 * through the decision maker, while directions, wonders, ingredients and blessings are settled
 * here. InitDecisionMakerAndSetAI should come before the first prompt, or the seat just rolls.
 * Since answers to card and wonder prompts can come late, both raise m_question, and IsOpen
 * compares that number and the battle's state before anything is sent.
 */
namespace ZarnGame;

/// <summary>A seat that the computer plays. Its decision maker chooses cards and ways; the other answers are the seat's own.</summary>
public abstract partial class AIBattleInputBase : OskraBattleInputExecutorBase
{
    private const double SecondsForWonder = 0.5;

    /// <summary><c>null</c> until <see cref="InitDecisionMakerAndSetAI"/>; a seat without one only throws the dice.</summary>
    public AbstractAIDecisionMakerBaseClass? aiDecisionMaker;

    /// <summary>Numbers the prompts, so that a late answer isn't mistaken for the answer to the next one.</summary>
    private int m_question;

    /// <summary>Makes the decision maker that the personality's row names.</summary>
    public void InitDecisionMakerAndSetAI(AIPlayerData personality)
    {
        // A personality without a row gets the default class.
        var name = AI_PersonalityExcelManager.Instance.GetDataByID(personality.personalityID)?.DecisionMakerClassName(personality.cardUsageLimit)
            ?? AI_ClassExcelManager.DefaultClassName;
        // If no object can be made from the name, the seat keeps the decision maker it had, or
        // none.
        if (ClassByName.Make<AbstractAIDecisionMakerBaseClass>(name) is not { } made) return;
        aiDecisionMaker = made;
        aiDecisionMaker.Init(personality);
    }

    /// <summary>
    /// Looked up by index at each use, so decisions work on the player in the controller's current
    /// model.
    /// </summary>
    private PlayerBase Self => controller.dataModel.players[ownPlayer.playerIndex];

    public override void WaitingAction()
    {
        base.WaitingAction();
        // Raised before anything else, so that a decision still running for an earlier prompt can
        // no longer answer.
        m_question++;
        if (aiDecisionMaker != null && Self.GetAbleToControlChar())
        {
            // The task isn't awaited, so the battle goes on meanwhile. UseCards has to catch its
            // own exceptions, because nobody here would see them.
            _ = UseCards(aiDecisionMaker, m_question);
            return;
        }
        RollDice();
        aiDecisionMaker?.ResetCopyTime();
    }

    private async Task UseCards(AbstractAIDecisionMakerBaseClass decisionMaker, int question)
    {
        try
        {
            if (decisionMaker.AIPlayer.aiUseCardInterval > 0) await controller.clock.Wait(decisionMaker.AIPlayer.aiUseCardInterval);
            // The prompt may have closed during the wait; then there is no point in starting a
            // decision.
            if (!IsOpen(question, EBattleModelState.AcceptInputAction)) return;
            await decisionMaker.DecideActionFunction(Self, this, action =>
            {
                // Checked again because the decision can take time as well. If it began as
                // question 4 and the counter now stands at 5, its action is dropped.
                if (IsOpen(question, EBattleModelState.AcceptInputAction)) handler?.HandleAction(action);
            });
        }
        catch (OperationCanceledException) { }
        catch (Exception exception)
        {
            // Without an answer the battle would stand still.
            MorviaLogger.m_errorLogger($"[AI ERROR] {decisionMaker.GetType().Name}: {exception.Message}\n{exception.StackTrace}");
            // The roll needs the same check, or a failed old decision would throw the dice for a
            // newer prompt.
            if (IsOpen(question, EBattleModelState.AcceptInputAction)) RollDice();
        }
    }

    /// <summary>Whether the prompt is still current; meanwhile it may have been answered or repeated.</summary>
    private bool IsOpen(int question, EBattleModelState state) => question == m_question && controller.runtimeModel.modelState == state;

    public override void WaitingDirectionInput(PlayerBase targetPlayer, List<EDirection> directions)
    {
        controllerState = EBattleModelState.AcceptDirectionAction;
        settingDirectionTargetPlayer = targetPlayer;
        storeDirections = directions;
        var best = new List<EDirection>();
        var model = controller.dataModel;
        // The own player is sent where the value is highest, anyone else where it is lowest. Both
        // methods put their choice into best.
        if (targetPlayer.playerIndex == ownPlayer.playerIndex) aiDecisionMaker?.ChooseMaxValueDirectionForSelf(model, directions, best);
        else aiDecisionMaker?.ChooseMinValueDirectionForEnemy(model, directions, best);
        // An empty list means there is no decision maker or no preference, so any of the offered
        // directions may be drawn. Equally good directions are also settled by chance.
        chooseRandomDirection(best.Count == 0 ? directions : best);
    }

    public override void WaitingBuildWonder(PlayerBase targetPlayer, SelectBuildWonderDA question)
    {
        // Shares the counter with the card prompts, so this question also makes a pending card
        // decision stale.
        var number = ++m_question;
        controller.clock.After(SecondsForWonder, () =>
        {
            if (!IsOpen(number, EBattleModelState.AcceptBuildingWonder)) return;
            controllerState = EBattleModelState.AcceptBuildingWonder;
            storeWonderBuild = question;
            AnswerWonder(targetPlayer, question);
        });
    }

    private void AnswerWonder(PlayerBase builder, SelectBuildWonderDA question)
    {
        // Without a decision maker the values of a new AIPlayerData decide.
        var personality = aiDecisionMaker?.AIPlayer ?? new AIPlayerData();
        var (preferred, allowed) = (personality.preferWonder, question.allowWonderType);
        var builds = personality.aiUsingCardType != EAIUsingCardType.NotDoAnything;
        if (builds && allowed.Count > 1)
        {
            // With several kinds on offer, a personality that sees plans takes the one of highest
            // worth. Others take their preferred kind if it is allowed, or else a random one.
            var type = new DecisionTaste(personality).SeesPlans ? allowed.MaxBy(kind => WonderWorth.Of(kind, builder, controller.dataModel))
                : allowed.Contains(preferred) ? preferred
                : RandomGenerator.GetRandomOneElementFromList(allowed);
            handler?.HandleAction(new ConstructWonderPIAction(
                builder.playerIndex, question.targetWonderIndex, type, 1, isNotBuild: false, builder.GetWonderSkinId(type), manaNotEnoughToBuild: false));
            return;
        }
        // A single allowed kind is treated as a level-up: at originLevel 1 the cost of level 2 is
        // compared with the mana, and exact mana is enough. A preference of Empty declines.
        var wants = builds && allowed.Count == 1 && preferred != EWonderType.Empty
            && builder.currentMana >= WonderActionGetter.Instance.GetCostOfLevelUpWonder(question.originLevel + 1);
        // Declining still has to be sent as an answer, as the kind Empty at the unchanged level.
        if (wants) buildWonder(question.targetWonderIndex, allowed[0], question.originLevel + 1);
        else buildWonder(question.targetWonderIndex, EWonderType.Empty, question.originLevel);
    }

    public override void WaitingBuyIngredient(PlayerBase targetPlayer, SelectBuyIngredientDA question)
    {
        controllerState = EBattleModelState.AcceptBuyIngredient;
        storeBuyIngredientDA = question;
        // The offer is answered at once and declined, whatever the mana or the price.
        handler?.HandleAction(new BuyIngredientPIAction(
            targetPlayer.playerIndex, question.ingredientName, question.accquireAmount, question.requireMana, buyIngredientOrNot: false));
    }

    /// <summary>
    /// Takes the offered blessing with the highest winsInHundred. An id without a row ranks lowest,
    /// and with nothing on offer the empty blessing's name is sent.
    /// </summary>
    public override void WaitingChooseBless(PlayerBase targetPlayer, StartGame_BlessSelection_DA question) =>
        ChooseBless(OfferedBlessings().MaxBy(static id => BlessExcelManager.Instance.GetDataByID(id)?.winsInHundred)
            ?? GameDefinitions.Instance.EMPTY_BLESS_NAME);

    private IEnumerable<string> OfferedBlessings()
    {
        var rule = controller.battleSetting.startRule;
        var player = ownPlayer.playerIndex;
        // Cuts the player's list to the number they may choose from. With no entry for the count
        // that number is 0, so nothing is offered.
        return rule?.byPlayersParams.GetValueOrDefault(player)?.Take(rule.byPlayerAllowCount.GetValueOrDefault(player)) ?? [];
    }

    public override void CallbackWhenGameOver(BattleController controller, GameOverDA da) =>
        aiDecisionMaker?.CallbackWhenGameOver(controller, this, da);

    /// <summary>
    /// Cancels the decision maker's task; UseCards swallows the resulting
    /// OperationCanceledException without rolling.
    /// </summary>
    public override void Leave() => aiDecisionMaker?.CancelTask();
}
