/*
 * Checks which cards and counts of a stored card reward are accepted, and what each choice costs
 * in changes.
 */
namespace ZarnGame;

public class ChestClaimTests
{
    /// <summary>
    /// The cost is the card's place in changableCard: 5 takes one change, 7 takes three and leaves
    /// 2 - 3 = -1, yet still counts as valid.
    /// </summary>
    [Theory]
    [InlineData(1, 2, true, 2)]
    [InlineData(5, 2, true, 1)]
    [InlineData(7, 2, true, -1)]
    [InlineData(8, 2, false, 2)]
    [InlineData(1, 3, false, 2)]
    public void CardsAreChangedOneAfterTheOther(int card, int count, bool isValid, int changesLeft)
    {
        var stored = new SingleRewardData { TypeOfReward = RewardType.card, NumberOfData = 2, selectableCard = [1, 2], changableCard = [5, 6, 7] };
        var changes = 2;
        Assert.Equal(
            isValid, new SingleRewardData { TypeOfReward = RewardType.card, NumberOfData = count, Param0 = card }.ValidSingleRewardData(stored, ref changes));
        Assert.Equal(changesLeft, changes);
    }
}
