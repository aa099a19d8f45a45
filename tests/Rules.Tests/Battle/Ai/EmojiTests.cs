/*
 * Checks when a computer player shows an emoji, with tables in which every chance is 100 so that
 * nothing is left to luck. The decision keeps running totals of damage and actions, so the order
 * of calls within a test matters.
 */
namespace ZarnGame;

/// <summary>A computer player who says everything that he may say.</summary>
public class EmojiTests
{
    private const int Hero = 1011;

    private readonly AIUseEmojiDecision m_decision = new();

    public EmojiTests()
    {
        // Each emoji is named after its type, so results can be read directly. The extra angry one
        // belongs to another role and must not be picked.
        Tables.Use(
            Enum.GetValues<EEmojiType>().Select(type =>
                new MotionEmojiExcelEntity { emojiID = $"{type}", emojiType = type, isOpening = true, isSaleing = true, belongRole = Hero })
                .Append(new() { emojiID = "nobody's", emojiType = EEmojiType.Angry, isOpening = true, isSaleing = true, belongRole = -5 }).ToArray());
        Tables.Use(new AIUsingEmojiExcelEntity
        {
            id = "loud", damageThreshold = 60, damageChance = 100, lethalChance = 100, comboCount = 3, comboChance = 100,
            delaySecondLowerBound = 50, delaySecondUpperBound = 51,
        });
        var info = BattlePlayerInfo.GetFakeData(Hero);
        info.AIBehaviorID = "Pe00001";
        m_decision.SetDataIsAI(1, info);
    }

    private string Hit(int life, int receiver = 1, EDamageType type = EDamageType.NormalDamage) =>
        m_decision.CheckDamageEmoji(new ReceiveDamageDA(receiver, new DamageData())
    {
        finalDamage = new DamageData { damageType = type, originValue = life, receiverIndex = receiver, canBeAmplifie = false, canBeDefense = false },
    }).Emoji;

    [Fact]
    public void MuchDamageMakesAngryOnce()
    {
        // Hits on others and healing don't count, so the fourth call brings the damage to 30 + 40
        // = 70, past the threshold of 60. The 90 after that stay without a second emoji.
        Assert.Equal(["", "", "", "Angry", ""], [Hit(30), Hit(100, receiver: 0), Hit(100, type: EDamageType.Heal), Hit(40), Hit(90)]);
        m_decision.CheckPIACount(new RollDicePIAction(1));
        Assert.Equal("", Hit(30));
        // The delay is given in hundredths: 50 become 0.5 seconds, and the upper bound of 51 isn't
        // reached.
        Assert.Equal(("Sad", 0.5f), m_decision.HandleLethal());
    }

    /// <summary>
    /// The dice break the first row after two cards, so counting starts again and the sixth action
    /// is the third in a row.
    /// </summary>
    [Fact]
    public void TheThirdActionInARowMakesHappy() => Assert.Equal(
        ["", "", "", "", "", "Happy"],
        ((PlayerInputActionBase[])[
            new UseCardPIAction { playerIndex = 1 }, new UseCardPIAction { playerIndex = 1 }, new RollDicePIAction(1),
            new UseCardPIAction { playerIndex = 1 }, new UseCardPIAction { playerIndex = 1 }, new UseCardPIAction { playerIndex = 1 },
        ]).Select(pia => m_decision.CheckPIACount(pia).Emoji));
}
