/*
 * Builds the panel with the players' blocks and checks their sides, colours, buff icons,
 * explanations and speech bubbles. The constructor makes and initialises the panel alone; Show
 * then gives it 2 to 4 sample players and returns them. Tests change those player objects directly
 * and call Refresh, which brings the change onto the screen. Two players get BattlePlayerInfoPanel
 * blocks, three get BattlePlayerInfoPanel_multi, so the casts depend on the count.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>The players' blocks beside the board.</summary>
public sealed class PlayerBlockTests : InterfaceFixture
{
    private readonly BattlePlayerInfoRootPanel panel;

    public PlayerBlockTests()
    {
        panel = StaticDataGetter.Templates.Instantiate(nameof(BattlePlayerInfoRootPanel), Manager.Transform)!.GetComponent<BattlePlayerInfoRootPanel>()!;
        panel.Init();
    }

    [Fact]
    public void TwoPlayersFaceEachOther()
    {
        Show(2);
        Assert.Equal(panel.leftRoot, panel.playerInfoPanels[0].Transform.Parent);
        Assert.Equal(panel.rightRoot, panel.playerInfoPanels[1].Transform.Parent);
        Assert.True(((BattlePlayerInfoPanel)panel.playerInfoPanels[1]).maskImage.Active);
        panel.OnGameOver();
        Assert.Empty(panel.playerInfoPanels);
    }

    [Fact]
    public void OfThreePlayersThoseWithTheMostLifeHaveACrown()
    {
        var players = Show(3);
        // Lives of 50, 80 and 80: a tie for the lead gives both leaders a crown.
        players[0].currentLife = 50;
        players[1].currentLife = 80;
        players[2].currentLife = 80;
        panel.Refresh(0);
        Assert.Equal([false, true, true], panel.playerInfoPanels.Values.Select(static block => ((BattlePlayerInfoPanel_multi)block).imgCrown.Active));
    }

    [Fact]
    public void AmongFourOnlyTheEnemiesLifeIsRed()
    {
        var players = Show(4);
        var self = players.Last(static player => player.info.belongRace % 2 == 0);
        // Colours follow the alliance with the picked player, not the seat: blue for allies, red
        // for everyone else.
        Assert.All(players, player => Assert.Equal(
            player.IsAllyOf(self) ? "bar tint=#56ADFF" : "bar tint=#FF6E7E",
            panel.playerInfoPanels[player.playerIndex].lifeBar.Fill!.Object.GetComponent<PieceImage>()!.Piece));
    }

    [Fact]
    public void AnExplanationKeepsUpWithTheTurns()
    {
        var player = Show(2)[0];
        // The explanation is opened before the number changes, so only the refresh can bring in
        // the 17. That refresh names player 1, and player 0's open explanation must be renewed all
        // the same.
        panel.Child_OnPointDown_CharacterInfO(player);
        player.activeSkillCard.turnLeft = 17;
        panel.Refresh(1);
        Assert.Equal("17", panel.charInfoPanel.skillTurnCountText.Content);
    }

    [Fact]
    public void BuffsShowWhatIsLeftOfThem()
    {
        var player = Show(2)[0];
        // The hero's own.
        player.buffCarrier.buffDictionary.Clear();
        // Dice buffs wait in a queue of their own, outside buffDictionary, and their icon comes
        // before the others.
        player.diceBuffQueue.Enqueue(new DiceBuff(3));
        player.buffCarrier.AddPlayerPassiveBuff(new FreezeBuff(12));
        player.buffCarrier.AddPlayerPassiveBuff(new CactusBuff(300, default, 0));
        panel.Refresh(0);
        var icons = Icons(player);
        // DiceBuff(3) gives the picture DiceBuff03 and no number. The freeze buff of 12 shows a
        // green 12, the cactus buff a blue 1.
        Assert.Equal("DiceBuff03", NameOf(icons[0].iconBotImage));
        Assert.False(icons[0].turnCountImage.Object.Active);
        Assert.Same(StaticDataGetter.LoadNumber_Green(12), icons[1].turnCountImage.Sprite);
        Assert.Same(StaticDataGetter.LoadNumber_Blue(1), icons[2].turnCountImage.Sprite);

        // Clearing the dictionary doesn't touch the queue, so just the dice icon is left.
        player.buffCarrier.buffDictionary.Clear();
        panel.Refresh(0);
        Assert.Single(Icons(player));
    }

    [Fact]
    public void AReusedIconDropsThePictureOfItsFormerBuff()
    {
        var player = Show(2)[0];
        player.diceBuffQueue.Enqueue(new DiceBuff(3));
        panel.Refresh(0);
        var icon = Icons(player)[0];
        // Without a picture the image must be switched off, or the dice would still be seen for
        // another buff. The next refresh has to switch it on again.
        icon.ShowPictures(new FreezeBuff(1), icon: null);
        Assert.False(icon.iconBotImage.Enabled);
        panel.Refresh(0);
        Assert.True(icon.iconBotImage.Enabled);
    }

    [Theory]
    [InlineData(2, "WWWWWWWWWWWW")]
    [InlineData(4, "WWWWWWWWWWWW")]
    [InlineData(2, "骰子大王骰子大王骰子大王")]
    [InlineData(4, "🎲🎲🎲🎲🎲🎲")]
    public void EveryNameThatIsAllowedCanBeRead(int count, string name)
    {
        // Length counts UTF-16 units: six dice emoji are two units each and so make 12, like
        // twelve letters W. This keeps the samples at the longest allowed name if the limit
        // changes.
        Assert.Equal(GameDefinitions.Instance.MAX_NAME_LENGTH, name.Length);
        Show(count, name);
        // Looks through the whole scene, but only for text that overflows, is too small or lacks a
        // glyph.
        Assert.Empty(new ScreenCheck { Kinds = ScreenFaultKind.TextOverflow | ScreenFaultKind.TextTooSmall | ScreenFaultKind.MissingGlyph }.Run(Host.World));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARestingPointerAndAClickExplainABlockUntilThePointerLeaves(bool isCharacter)
    {
        Show(2);
        Host.Wait(1);
        UIPanelBase explanation = isCharacter ? panel.charInfoPanel : panel.buffInfoPanel;
        var block = panel.playerInfoPanels[0];
        // The place is measured after a second, when the blocks have come to rest.
        var place = HeadlessHost.MiddleOf(isCharacter ? block.Object : Icons(block.ownerPlayer)[0].Object);
        Assert.False(explanation.IsShow);

        Host.MoveTo(place);
        // A pointer that has just arrived explains nothing yet; it must rest for a while, here at
        // most half a second.
        Assert.False(explanation.IsShow);
        Host.Wait(0.5);
        Assert.True(explanation.IsShow);
        Host.PressBack();
        // The pointer still lies on the block, and the explanation that was closed must not come
        // back by itself.
        Host.Wait(1);
        Assert.False(explanation.IsShow);

        // A click explains at once, without the wait, and so does a right click. Moving away
        // closes it in the same step.
        Host.Click(place);
        Assert.True(explanation.IsShow);
        Host.MoveTo(default);
        Assert.False(explanation.IsShow);
        Host.RightClick(place);
        Assert.True(explanation.IsShow);
    }

    [Fact]
    public void AThoughtGoesByItselfOrWhenTheyAct()
    {
        Show(2);
        var (block, bubble) = (panel.playerInfoPanels[0], ((BattlePlayerInfoPanel)panel.playerInfoPanels[0]).dialogPopup.Object);
        // First the thought is ended by CloseThinking, then left alone: it must still be there
        // after 4 seconds and gone after 6.
        block.ShowThinking();
        Host.Wait(4);
        Assert.True(bubble.Active);
        block.CloseThinking();
        Host.Wait(0.5);
        Assert.False(bubble.Active);
        block.ShowThinking();
        Host.Wait(4);
        Assert.True(bubble.Active);
        Host.Wait(2);
        Assert.False(bubble.Active);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    public void TheNameOfASpecialBattleCoversNoEmoji(int count)
    {
        Show(count);
        foreach (var block in panel.playerInfoPanels.Values)
        {
            // Refreshed for the owner of each block in turn, so the labels are checked against the
            // emoji in every player's turn.
            panel.Refresh(block.ownerPlayer.playerIndex);
            ((IPlayerBlock)block).ShowEmoji("ThumbsUp");
            Host.Wait(1);
            var emoji = AreaOf(block.GetComponentInChildren<EmojiDialog>()!);
            foreach (var turn in (BattleInfoRoot_TurnInfo[])[panel.turnInfo_TOP, panel.turnInfo_LEFT])
                Assert.False(emoji.IntersectsWith(AreaOf(turn.tutorialCampaignNameManager!)));
        }
    }

    /// <summary>
    /// Transforms two opposite corners of the local rectangle into the shared space, so that parts
    /// with different parents can be compared. A minimum of (-10, -5) and a size of (20, 10) give
    /// the corners (-10, -5) and (10, 5).
    /// </summary>
    private static SKRect AreaOf(Component part)
    {
        var place = (RectTransform)part.Transform;
        var (min, size) = place.LocalRect;
        var (from, to) = (place.TransformPoint(new(min, 0)), place.TransformPoint(new(min + size, 0)));
        return new(from.X, from.Y, to.X, to.Y);
    }

    /// <summary>
    /// Sprite names are paths; only what follows the last slash is compared.
    /// </summary>
    private static string NameOf(Image image) => image.Sprite!.Name.Split('/')[^1];

    private List<PlayerBase> Show(int count, string? name = null)
    {
        List<PlayerBase> players = [.. Enumerable.Range(0, count).Select(SamplePlayers.At)];
        // Names are set before Init, so the blocks are built with them; without a name the samples
        // keep their own.
        if (name != null) players.ForEach(player => player.info.playerAccountName = name);
        panel.Init(players);
        panel.Refresh(0);
        return players;
    }

    /// <summary>
    /// Looks the icons up anew at each call, in the first GridGroup of the player's block, so call
    /// it again after a refresh.
    /// </summary>
    private List<BattleSingleBuffIcon> Icons(PlayerBase player) =>
        panel.playerInfoPanels[player.playerIndex].GetComponentInChildren<GridGroup>()!.Object.GetComponentsInChildren<BattleSingleBuffIcon>();
}
