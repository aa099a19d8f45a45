/*
 * Lists named steps that share one captured variable, board: some open a new board into it, the
 * others act on whichever was opened last. Their order therefore matters: NextTurn works on the
 * board of Mirrored, Rides and Walk on that of Buffs.
 */
namespace ZarnGame.Battle;

/// <summary>The boards of all battles with everything that can stand on them. Nothing is played.</summary>
public sealed class BattleBoardScene : Scene
{
    protected override void Build()
    {
        var board = ShownBoard.Open(2);
        var arenas = RandomSetup.Boards().Select(static id => ArenaSettingExcelManager.Instance.GetDataByID(id)!);
        // Arenas with the same map file share one step, which opens the first id found for it.
        foreach (var arena in arenas.DistinctBy(static row => row.mapFileName))
        {
            Step(arena.mapFileName, () => board = ShownBoard.Open(arena.id));
        }
        Step("Mirrored", () => board = ShownBoard.Open(3, seat: 1));
        Step("NextTurn", () => board.GiveTurn(1));
        Step("Buffs", () =>
        {
            board = ShownBoard.Open(102);
            board.Possess(0, new GodAngelBuff(0, 3, default, 0, 0), new TimeBombBuff(5, 0, 1, default, 0));
            board.Possess(1, new CarBuff(2, 0, 1));
            board.Possess(2, new GodDemonBuff(0, 2, default, 0), new ChestRightBuff());
            foreach (var value in new[] { 4, 4, 6 }) board.runtimeModel.players[3].diceBuffQueue.Enqueue(new DiceBuff(value));
            board.Possess(3, new FreezeBuff(1));
        });
        Step("Rides", () => board.ShowRides());
        Step("Walk", () => board.playerBehaList.ForEach(static token => token!.SetApproximationSpeed(1)));
    }
}
