/*
 * Checks that each cell of the trial board has two neighbours and none is a junction, then lets
 * the walker go round once.
 */
using Engine;

namespace ZarnGame;

public sealed class TrialTests
{
    [Fact]
    public void TheWalkFollowsTheLoop()
    {
        using HeadlessHost host = new(480, 270);
        new BoardTrialScene().Open();
        host.Step();
        var board = host.Find<MapHandler>();
        var cells = board.Grids.Cast<SingleGrid?>().OfType<SingleGrid>().ToList();
        Assert.All(cells, static cell => Assert.Equal(2, cell.neighbours.Count));
        Assert.DoesNotContain(cells, static cell => cell.isJunction);

        var walker = host.Find<Test_Move>();
        // A round costs one step per cell: with 20 cells the count would stand at 9980.
        host.WaitUntil(() => walker.stepLeft == 10_000 - cells.Count, "the walk has come round", 60 * 60);
        Assert.True(System.Numerics.Vector3.Distance(board.Grids[0, 8]!.vectorPosition, walker.Transform.Position) < 1);
    }
}
