namespace ZarnGame;

public class VyxTests : SkillFixture
{
    /// <summary>She plays a card of that kind from her hand.</summary>
    void Play(ECardFuncType kind, bool isCastByBless = false)
    {
        Player(0).cardControl.hands[7] = new EmptyCard { cardBaseExcel = new() { cardFuncType = kind } };
        Apply(Player(0).buffCarrier.OnUseCard(new() { controlIndex = 7, isCastByBless = isCastByBless }, Model, isFromDeck: true));
    }

    float Bonus => Buffs(0).OfType<VyxAttackBuff>().SingleOrDefault()?.ATK_Value ?? 0;

    [Theory]
    [InlineData(3, 10, "3 6 9 10 10")]
    [InlineData(5, 4, "5 4 4")]
    public void EachSecretCardAddsToHerAttackUpToTheMost(int step, int most, string course)
    {
        Passive<Vyx_PassiveBuff>(0, step, most);
        Play(ECardFuncType.Normal);
        Play(ECardFuncType.Secret, isCastByBless: true);
        Assert.Equal(0, Bonus);

        var values = new List<float>();
        foreach (string _ in course.Split(' '))
        {
            Play(ECardFuncType.Secret);
            values.Add(Bonus);
        }
        Assert.Equal(course, string.Join(' ', values));
        Assert.Equal(100 + Bonus, Player(0).GetAllRatio(EDamageSourceType.Other).attackPercentage);
    }
}
