/*
 * Checks how a union's rank mark and its closest rival follow from the scores directly above and
 * below it.
 */
using static ZarnGame.Client.TerritoryController;

namespace ZarnGame;

public sealed class TerritoryControllerTests
{
    [Theory]
    [InlineData(560, 480, RankState.Down, 480)]
    [InlineData(560, 300, RankState.Up, 560)]
    [InlineData(700, 450, RankState.Down, 450)]
    [InlineData(601, 399, RankState.None, 601)]
    [InlineData(600, 400, RankState.Up, 600)]
    public void TheNearerNeighbourWithinAHundredPointsDecidesTheMark(long above, long below, RankState state, long closest)
    {
        // The own union has 500 points. With 560 and 480 around it, 480 is nearer and the mark is
        // Down; at 600 and 400 the tie goes to the one above; at 601 and 399 both are too far for
        // a mark.
        TerritoryActivity_RankData[] unions =
            [new(new() { UnionKey = 1 }, above, 2), new(new() { UnionKey = 2 }, 500, 3), new(new() { UnionKey = 3 }, below, 4)];
        var controller = new TerritoryController
        {
            selfUnionStageRecords = new() { [7] = unions[1] },
            allUnionStageRecords = new() { [7] = unions.ToDictionary(static union => union.unionData!.UnionKey) },
        };

        Assert.Equal((state, closest), (controller.GetRankState(7), controller.GetClosestRankData(7)!.score));
        // Stage 8 has no records, which must give no mark instead of a failure.
        Assert.Equal(RankState.None, controller.GetRankState(8));
    }
}
