/*
 * Puts questions to the player in a running battle and checks how clicks answer them. Most
 * questions are injected: a TestPIAction that carries the question goes to the handler of player
 * 0, which brings it up without a real walk. A click that follows too closely on the question must
 * not answer it, so the tests pause for half a second before they mean it.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>Questions that a walk brings up: which way to go, what to buy, which card to discard.</summary>
public class WalkQuestionTests
{
    /// <summary>Each question comes up on the board, where players click while their hero walks.</summary>
    [Theory]
    [InlineData("btnNo", 960, 318)]
    [InlineData("buyButton", 1092, 362)]
    [InlineData("btnUp", 1147, 796)]
    [InlineData("cards_parent/card_pre", 636, 520)]
    public void OnlyAClickAfterAPauseAnswersWhatIsAskedAfterAWalk(string button, float x, float y)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        DisplayActionBase question = button switch
        {
            "btnNo" => new SelectBuildWonderDA(0, 1, [EWonderType.MissileBase], originLevel: 0, canCancel: true),
            "buyButton" => new SelectBuyIngredientDA(0, EGuildBossFightIngredientType.Fork, 1, 10) { manaEnogh = true },
            "btnUp" => new SelectDirectionDA(0, 0, [EDirection.Up, EDirection.Left]),
            _ => new SelectDiscardDA(0, 0),
        };
        // The clicks begin before the question exists and go on after it, like those of a player
        // who is still clicking through the walk. None of the eight may count as an answer.
        host.KeepClicking(host.At(x, y), 2);
        battle.playerInputs[0].handler!.HandleAction(new TestPIAction(0, [question], foolDirectDamageSecret: false));
        host.KeepClicking(host.At(x, y), 6);
        Assert.True(host.IsShown(button));

        host.Wait(0.5);
        host.Click(host.At(x, y));
        host.WaitUntil(() => !host.IsShown(button), "the answer");
    }

    [Fact]
    public void ARefusedAnswerIsAskedForAgain()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var seat = host.Find<BattleInputPanel1>().inputExecutor!;
        // Only the state is set by hand, so the panel asks while the battle itself knows of no
        // question.
        battle.dataModel.modelState = EBattleModelState.AcceptDirectionAction;
        battle.SetToAcceptDirectionMode(seat.ownPlayer, seat.ownPlayer, [EDirection.Up]);
        host.Wait(0.5);
        // The battle has no such question open, so it refuses the answer.
        host.Click("btnUp");
        host.Wait(1);
        Assert.True(host.IsShown("btnUp"));
        // The seat has to be back in the asking state too; arrows alone would be of no use if it
        // no longer took an answer.
        Assert.Equal(EBattleModelState.AcceptDirectionAction, seat.controllerState);
    }

    /// <summary>A card may ask for it before the throw.</summary>
    [Fact]
    public void WhileAWayIsChosenNothingCanBeThrownAndWhoeverGivesUpTakesTheArrowsAlong()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana, board: PartyLawn);
        var panel = host.Find<BattleInputPanel1>();
        Ask();
        host.Click("btnUp");
        host.WaitUntil(() => panel.bottomArea.diceArea.btnDiceMain.interactable, "the dice light up again");
        Ask();
        panel.OnClick_Concede(EConcedeAction.WantToConcede);
        host.WaitUntil(() => battle.runtimeModel.currentPlayerIndex == 1, "the next player's turn", MostFrames);
        Assert.False(host.IsShown("btnUp"));

        // Brings up the arrows and checks that they lock the dice. It runs twice: the first
        // question is answered, the second is left open for the concession to clear away.
        void Ask()
        {
            SelectDirectionDA question = new(0, 0, [EDirection.Up, EDirection.Left]);
            battle.playerInputs[0].handler!.HandleAction(new TestPIAction(0, [question], foolDirectDamageSecret: false));
            host.WaitUntil(() => host.IsShown("btnUp"), "the arrows");
            Assert.False(panel.bottomArea.diceArea.btnDiceMain.interactable);
            host.Wait(0.5);
        }
    }
}
