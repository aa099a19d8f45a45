/*
 * Checks the banner that opens a turn: the count of rounds left, the warning of a rival's skill,
 * the picture and colour of the player, and its closing by itself. Most tests call one setter on
 * the banner and read the object or text it changed; the closing is tested through ShowBar and
 * Init with the host's time running.
 */
namespace ZarnGame;

public sealed class TurnBannerTests : InterfaceFixture
{
    private TurnStartEffect Banner => Manager.GetPanel<TurnStartEffect>(EUIPanelType.Bar);

    /// <summary>
    /// In these rows the count is 13 minus the turn and begins at 3: turn 10 gives 3, turn 12 gives
    /// 1, and turn 9 would give 4, so nothing is shown.
    /// </summary>
    [Theory]
    [InlineData(9, true, "")]
    [InlineData(10, true, "Rounds left: 3")]
    [InlineData(12, true, "Rounds left: 1")]
    [InlineData(12, false, "")]
    public void OnesOwnLastTurnsAreCounted(int turn, bool isSelf, string words)
    {
        Banner.SetTurnCountDownReminder(turn, isSelf, 2);
        Assert.Equal(words != "", Banner.countDownReminderObject.Active);
        // The banner's text contains no-break spaces, which would make it differ from the plain
        // words in the rows.
        if (words != "") Assert.Equal(words, Banner.countDownReminderText.myText!.Content.Replace('\u00A0', ' '));
    }

    /// <summary>
    /// The number shown is one less than turnLeft: 3 reads as 2, and 1 already reads as ready. At 5
    /// the skill is too far off to mention, and one's own is not announced.
    /// </summary>
    [Theory]
    [InlineData(0, false, "Their skill is ready")]
    [InlineData(1, false, "Their skill is ready")]
    [InlineData(3, false, "Turns until their skill: 2")]
    [InlineData(5, false, "")]
    [InlineData(1, true, "")]
    public void ARivalsSkillIsAnnouncedWhenItIsNear(int turnsLeft, bool isSelf, string words)
    {
        var player = Player(cooldown: 5);
        player.activeSkillCard.turnLeft = turnsLeft;
        player.activeSkillCard.IsSkillUsable = turnsLeft == 0;
        Banner.SetCooldownInfo(player, nowTurn: 10, isSelf, 2);
        Assert.Equal(words != "", Banner.skillReminderOb.Active);
        Assert.Equal(words, Banner.skillReminderText.Content);
    }

    [Fact]
    public void ItGoesByItselfAndThenTellsWhoWaits()
    {
        var gone = 0;
        Manager.ShowBar<TurnStartEffect>().Init(true, Player(cooldown: 0), 1, 2, () => gone++);
        Host.Wait(0.5);
        // After half a second the banner must still be up and the callback silent; once settled,
        // it is closed and has called back exactly once.
        Assert.Equal((0, true), (gone, Banner.IsShow));
        Settle();
        Assert.Equal((1, false), (gone, Banner.IsShow));
    }

    [Fact]
    public void EachOfFourHasAColourOfHisOwn()
    {
        var player = Player(cooldown: 3);
        // With four players the index picks both sprite and colour, so 2 must give the third entry
        // of each list, the colour lightened by 0.55.
        player.playerIndex = 2;
        Banner.SetPicIsSelf(false, player, 4);
        Assert.Equal(Banner.sprTurns[2], Banner.imgTurnStartPic!.Sprite);
        Assert.Equal(BattleDisplayUtilities.BATTLE_INFO_COLOR_LIST[2].Lighter(0.55f), Banner.rivalTurnText.Color);
    }

    private static PlayerBase Player(int cooldown) => new(0) { activeSkillCard = new CharacterActiveSkillCardBase { CD = cooldown } };
}
