/*
 * Checks how a seat's state decides which inputs its handler takes. Asking a question sets
 * `controllerState`, an accepted answer closes it, and a refused one must leave it open so that
 * the player can try again. `Heard` lists the questions in the order in which they reached the
 * seat.
 */
namespace ZarnGame;

public class InputHandlerTests
{
    private readonly BenchBattle battle = new();

    private BenchBattle.Seat Seat => battle.Seats[0];

    [Fact]
    public void WhoIsAskedForADirectionCantThrowTheDice()
    {
        Seat.WaitingDirectionInput(Seat.ownPlayer, [EDirection.Up]);
        Assert.Equal(GameOPResultCode.Battle_NotThisPlayersTurn, Seat.handler!.RollDice(out var throwing));
        Assert.Null(throwing);
        Assert.Equal(EBattleModelState.AcceptDirectionAction, Seat.controllerState);
    }

    /// <summary>
    /// The answer leads straight to the next question, "act". Were the first closed after that, the
    /// closing would overwrite the state the second has just set.
    /// </summary>
    [Fact]
    public void AnAnswerClosesTheQuestionBeforeTheNextOneIsAsked()
    {
        battle.Run(controller => controller.EnqueueDisplayAction(new SelectDirectionDA(0, 0, [EDirection.Left, EDirection.Up])));
        Seat.ChooseDirection(EDirection.Left);
        Assert.Equal(["turn 0: Left/Up", "act"], Seat.Heard);
        Assert.Equal(EBattleModelState.AcceptInputAction, Seat.controllerState);
    }

    [Fact]
    public void ARefusedAnswerLeavesTheQuestionOpen()
    {
        // Makes it the rival's turn, so the roll is refused although the seat was asked to act.
        battle.dataModel.currentPlayerIndex = 1;
        Seat.WaitingAction();
        Assert.False(Seat.RollDice().IsGeneralSuccsess());
        Assert.Equal(EBattleModelState.AcceptInputAction, Seat.controllerState);
    }

    [Fact]
    public void DecliningAWonderBringsNoSkin()
    {
        var seat = new BenchBattle { TrustsPlayers = true }.Seats[0];
        // `Empty` has a skin too, so the declined case shows that the table isn't consulted
        // blindly.
        seat.ownPlayer.info.wonderSkinTable = new() { [EWonderType.Empty] = "x", [EWonderType.MissileBase] = "gold" };
        var handler = new PlayerInputHandlerBase(seat);
        seat.controllerState = EBattleModelState.AcceptBuildingWonder;
        handler.buildWonder(1, EWonderType.Empty, 2, out var declined);
        handler.buildWonder(1, EWonderType.MissileBase, 2, out var built);
        Assert.Equal((true, ""), (declined!.isNotBuild, declined.wonderSkinId));
        Assert.Equal((false, "gold"), (built!.isNotBuild, built.wonderSkinId));
    }
}
