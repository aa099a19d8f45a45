/*
 * Checks the rows that announce cards, turns and wonders, and the panel that announces an ultimate
 * skill. The constructor makes a token for each of two seats and sets up the rows from the view of
 * own, so rival is the other side. Announce adds a row straight to the panel, and the tests read
 * cutInList or let time pass to see rows go. Host, Manager and Settle come from the fixture.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class CutInTests : InterfaceFixture
{
    private readonly BattleCharacter own;
    private readonly BattleCharacter rival;
    private readonly NewCutInPanel rows;

    public CutInTests()
    {
        own = Token(0);
        rival = Token(1);
        rows = CutinManager.Instance.GetCutinPanel(useTop: false);
        rows.Initial(own, null);
    }

    [Fact]
    public void RowsPileUpAndEachGoesAfterItsOwnTime()
    {
        for (var row = 0; row < 3; row++)
        {
            Announce(own, ECutInType.Card, "1");
            Host.Wait(1);
        }
        Assert.Equal(3, rows.cutInList.Count);
        // The rows came at 0, 1 and 2 seconds and it is now 10.5, so they are 10.5, 9.5 and 8.5
        // seconds old. Just the first has outlived its time.
        Host.Wait(7.5);
        Assert.Equal(2, rows.cutInList.Count);
        // The list runs from old to new, and the older row lies higher.
        Assert.True(rows.cutInList[0].Transform.Position.Y > rows.cutInList[1].Transform.Position.Y);
        Settle();
        Assert.Empty(rows.cutInList);
        // Rows must also go back to the pool, and not merely leave the list.
        Assert.Equal(0, rows.ObjectPooler.ActiveObjectCount);
    }

    [Fact]
    public void ARivalsSecretStaysOne()
    {
        Announce(own, ECutInType.SecretCard, "3");
        Announce(rival, ECutInType.SecretCard, "3");
        var name = BaseCardExcelManager.Instance.GetDataByID(3)!.cardName;
        Assert.Contains(name, rows.cutInList[0].contentText.Content);
        // Both rows announce card 3, but the rival's must give away neither its name nor its
        // picture: it has the Secret icon on the right and none on the left.
        Assert.DoesNotContain(name, rows.cutInList[1].contentText.Content);
        Assert.Same(StaticDataGetter.LoadBuffIcon("Secret"), rows.cutInList[1].rightIcon!.Sprite);
        Assert.False(rows.cutInList[1].leftIcon!.Object.Active);
    }

    [Theory]
    [InlineData(true, "You: Toy Bomb|Your turn|Player 1's turn|You: Missile Base!|Player 1: Missile Base!")]
    [InlineData(false, "Player 0: Toy Bomb|Player 0's turn|Player 1's turn|Player 0: Missile Base!|Player 1: Missile Base!")]
    public void ThePlayerIsCalledTheSameInEveryRow(bool isAddressed, string expected)
    {
        // The five announcements match the five parts of the expected text. Being addressed
        // changes the rows of own to "You" or "Your", while the rival keeps the name Player 1 in
        // both cases.
        var turn = GameDefinitions.Instance.CUTIN_DATAID_PLAYERSTARTTURN;
        Announce(own, ECutInType.Card, "1", isAddressed);
        Announce(own, ECutInType.Reminder, turn, isAddressed);
        Announce(rival, ECutInType.Reminder, turn, isAddressed);
        Announce(own, ECutInType.Wonder, "MissileBase", isAddressed);
        Announce(rival, ECutInType.Wonder, "MissileBase", isAddressed);
        Assert.Equal(expected.Split('|'), rows.cutInList.Select(static row => row.contentText.Content));
    }

    [Fact]
    public void WhatHasNoWordsIsLeftOut()
    {
        // An id without a text must add no row, not an empty one.
        Announce(own, ECutInType.Reminder, "nothing of that name");
        Assert.Empty(rows.cutInList);
    }

    [Fact]
    public void EverythingThatIsAnnouncedHasItsPicture()
    {
        // Skill pictures are looked up as Ultimate, so they are gathered through the character
        // levels, and the card list below leaves ActiveSkill cards out. Cards with an empty image
        // name are skipped as well.
        var skills = CharCardLevelExcelManager.Instance.GetList().Select(level =>
            BaseCardExcelManager.Instance.GetDataByID(level.ActiveSkillID)!.imageName).Distinct();
        var cards = BaseCardExcelManager.Instance.GetList().Where(card => card.cardType != ECardType.ActiveSkill)
            .Select(card => card.imageName).Where(name => name != "");
        var wonders = WonderExcelManager.Instance.GetList().Select(wonder => wonder.iconName);
        Assert.DoesNotContain(cards, name => Icon(ECutInType.Card, name) == null);
        Assert.DoesNotContain(skills, name => Icon(ECutInType.Ultimate, name) == null);
        Assert.DoesNotContain(wonders, name => Icon(ECutInType.Wonder, name) == null);

        Sprite? Icon(ECutInType type, string name) => rows.GetIconSprite("{name}", type, 0, "", 0, "", name, isCaster: true);
    }

    [Fact]
    public void ASkillIsShownForItsTimeAndThenTellsWhoWaits()
    {
        var gone = 0;
        var panel = Manager.CutIn<UltimateCutInPanel>();
        panel.Init(own, () => gone++, isMe: true, totalPlayers: 2);
        Assert.Equal(panel.my_colorMask, panel.colorMask.Sprite);
        Host.Wait(GameDefinitions.Instance.CUTIN_ULTIMATE_SHOW_TIME + 0.3);
        // The show time is over, but the panel is still on its way out, so the callback mustn't
        // have come yet. It comes once, when the panel has gone.
        Assert.Equal((0, true), (gone, panel.IsShow));
        Settle();
        Assert.Equal((1, false, true), (gone, panel.IsShow, panel.lag));
    }

    /// <summary>
    /// The other token is passed as the counterpart, whichever of the two is the caster.
    /// </summary>
    private void Announce(BattleCharacter caster, ECutInType type, string id, bool isAddressed = true) =>
        rows.AddCutIn(isAddressed, new CutInDA(type, id), caster, caster == own ? rival : own);

    /// <summary>
    /// The seat serves as race and player index and is part of the account name, which is where
    /// "Player 0" and "Player 1" in the expected rows come from.
    /// </summary>
    private static BattleCharacter Token(int seat)
    {
        var info = BattlePlayerInfo.GetFakeData(1121);
        info.belongRace = seat;
        info.playerAccountName = $"Player {seat}";
        var player = new PlayerBase(info) { playerIndex = seat };
        player.init(seed: 1);
        var token = (BattleCharacter)new SceneObject("Token") { Active = false }.AddComponent(new BattleCharacter());
        token.SetPlayerData(player);
        return token;
    }
}
