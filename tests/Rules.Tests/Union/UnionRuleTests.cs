using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class UnionRuleTests
{
    [Theory]
    [InlineData(ChatLogType.FriendlyBattle)]
    [InlineData(ChatLogType.InviteUnion)]
    [InlineData((ChatLogType)10)]
    public void SomeKindsOfRowHaveNoEntry(ChatLogType kind) => Assert.Null(UnionLogConverter.GetLogData(new() { LogType = kind }));

    [Theory]
    [InlineData("Elder", UnionTitle.Elder)]
    [InlineData("3", UnionTitle.Elder)]
    [InlineData("King", (UnionTitle)0)]
    [InlineData("", (UnionTitle)0)]
    public void ANoticeReadsItsTitleByNameOrNumber(string text, UnionTitle title) =>
        Assert.Equal(title, Assert.IsType<UnionSystemLogData>(UnionLogConverter.GetLogData(new UnionLogDBEntity { param3 = text })).Title);

    [Theory]
    [InlineData(1, 1)]
    [InlineData(360, 1)]
    [InlineData(361, 2)]
    [InlineData(8 * 3600, 80)]
    [InlineData(-3600, 0)]
    public void EveryBegunSixMinutesOfWaitingCostADiamond(int seconds, int diamonds) =>
        Assert.Equal(diamonds, CardRequestRules.PriceOf(TimeSpan.FromSeconds(seconds)));
}
