/*
 * Each Waiting method first lets the base class take the question, then leaves the answer to the
 * inner RandomSeat through Decide, which runs it 0.8 seconds later on the battle's clock if the
 * question is still open. SetData has to come before the first question, since it gives the
 * executor and the inner seat the same player and battle.
 */
namespace ZarnGame;

/// <summary>An opponent whom this device plays. He takes a moment for each decision, so that people can follow.</summary>
public class LocalAIBattleInput : OskraBattleInputExecutorBase
{
    private const double ThinkingTime = 0.8;

    /// <summary>
    /// Seeded at random for each executor, so two opponents don't share one series of choices.
    /// </summary>
    private readonly RandomSeat decisions = new(new SeededRandom(RandomGenerator.nextInt(0, int.MaxValue))) { Concedes = false };

    public override void SetData(PlayerBase ownPlayer, BattleController controller)
    {
        base.SetData(ownPlayer, controller);
        decisions.SetData(ownPlayer, controller);
    }

    public override void WaitingAction()
    {
        base.WaitingAction();
        Decide(decisions.WaitingAction);
    }

    public override void WaitingDirectionInput(PlayerBase targetPlayer, List<EDirection> directions)
    {
        base.WaitingDirectionInput(targetPlayer, directions);
        Decide(() => decisions.WaitingDirectionInput(targetPlayer, directions));
    }

    public override void WaitingBuildWonder(PlayerBase targetPlayer, SelectBuildWonderDA question)
    {
        base.WaitingBuildWonder(targetPlayer, question);
        Decide(() => decisions.WaitingBuildWonder(targetPlayer, question));
    }

    public override void WaitingDiscard(PlayerBase targetPlayer, SelectDiscardDA question)
    {
        base.WaitingDiscard(targetPlayer, question);
        Decide(() => decisions.WaitingDiscard(targetPlayer, question));
    }

    public override void WaitingBuyIngredient(PlayerBase targetPlayer, SelectBuyIngredientDA question)
    {
        base.WaitingBuyIngredient(targetPlayer, question);
        Decide(() => decisions.WaitingBuyIngredient(targetPlayer, question));
    }

    public override void WaitingChooseBless(PlayerBase targetPlayer, StartGame_BlessSelection_DA question)
    {
        base.WaitingChooseBless(targetPlayer, question);
        Decide(() => decisions.WaitingChooseBless(targetPlayer, question));
    }

    /// <summary>
    /// An answer is dropped when the model's state is no longer the one noted at asking. For
    /// blessings the state alone isn't enough: there the answer is dropped once
    /// startGamePlayerSelection holds this seat's index.
    /// </summary>
    private void Decide(Action answer)
    {
        // Noted before the wait; read inside the callback, it could already belong to a later
        // question.
        var question = controllerState;
        controller.clock.After(ThinkingTime, () =>
        {
            // What has happened meanwhile may have answered for him, or made the battle ask again.
            if (IsOpen(question)) answer();
        });
    }

    /// <summary>Blessings are chosen by all at once, so others' choices are shown between.</summary>
    private bool IsOpen(EBattleModelState question) => question == EBattleModelState.ChooseBless
        ? !controller.startGamePlayerSelection.ContainsKey(ownPlayer.playerIndex)
        : controller.runtimeModel.modelState == question;
}
