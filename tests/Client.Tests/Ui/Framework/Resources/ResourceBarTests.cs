/*
 * Drives the player data bar through its public calls and checks the shown amounts, the reward
 * flights and the level strip. The constructor hands the bar a SampleScreens, which moves nothing
 * itself: it stores each flight and notes which places are opened and closed. A test therefore
 * plays the animation's part by calling a flight's WhenReached or WhenOver, and then looks at what
 * the bar did. The xunit runner builds a new instance for each case, so the lists start empty
 * every time.
 */
using System.Numerics;
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class ResourceBarTests : InterfaceFixture
{
    private readonly SampleScreens screens = new();
    private readonly NewPlayerDataBarPanel bar;

    public ResourceBarTests()
    {
        // The property is static, so it is set before the bar is shown; whatever the bar asks for
        // from then on goes to this instance's recorder.
        NewPlayerDataBarPanel.ResourceScreens = screens;
        bar = Manager.ShowBar<NewPlayerDataBarPanel>();
        Settle();
        bar.UpdatePlayerInfo();
        // Lets the first count up to the sample account's 1000 coins finish, so that later waits
        // measure only what a reward causes.
        Host.Wait(1.2);
    }

    [Fact]
    public void CoinsCountUpWhenTheFirstOneLands()
    {
        // The account already holds the new total when the reward is announced. The bar has to
        // hold back the 250 that are still in flight: 1250 - 250 = 1000 stays visible until the
        // first coin lands.
        screens.Player.AccountMoney = 1250;
        bar.UpdatePlayerInfo(new FinalRewardData { rewards = [new() { quantity = 250 }, new() { rewardType = FinalRewardType.Soul, quantity = 0 }] });
        Host.Wait(1);
        Assert.Equal("1000", Shown(bar.moneyScroll));
        // Two rewards went in, but the one with quantity 0 sends nothing off, hence a single
        // flight.
        var flight = Assert.Single(screens.Flights);
        Assert.Equal(bar.cashImg.Transform.Position, flight.To);

        // Nothing lands by itself here, which is why a whole second of waiting left the amount at
        // 1000. This call starts the count to 1250.
        flight.WhenReached!();
        Host.Wait(0.6);
        Assert.Equal(("1250", "+250"), (Shown(bar.moneyScroll), Shown(bar.lifeTimeAddMoney.scrollNumber)));
    }

    /// <summary>
    /// The id can decide as much as the type: photo "1011" leads to the portrait, while the photo
    /// "nobody" opens no place at all. A null place stands for that second outcome.
    /// </summary>
    [Theory]
    [InlineData(FinalRewardType.Experience, "", RewardPlace.Experience)]
    [InlineData(FinalRewardType.ProfilePhoto, "1011", RewardPlace.Portrait)]
    [InlineData(FinalRewardType.ProfilePhoto, "nobody", null)]
    [InlineData(FinalRewardType.PlayerItem, "MasterKey", RewardPlace.BackpackButton)]
    [InlineData(FinalRewardType.PlayerItem, "nothing", null)]
    [InlineData(FinalRewardType.GachaTicket, "", RewardPlace.ShopButton)]
    [InlineData(FinalRewardType.DiceSkin, "nothing", null)]
    [InlineData(FinalRewardType.Trophy, "", null)]
    public void OtherRewardsFlyToWhereTheyAreKept(FinalRewardType type, string id, RewardPlace? place)
    {
        bar.UpdatePlayerInfo(new SingleFinalRewardData { rewardType = type, stringParam = id, quantity = 1 });
        Assert.Equal(place is { } expected ? [expected] : [], screens.Opened);
        // Ending the flights must close exactly the places that were opened, in the same order;
        // where none was opened, both lists stay empty.
        foreach (var flight in screens.Flights) flight.WhenOver!();
        Assert.Equal(screens.Opened, screens.Closed);
    }

    [Theory]
    [InlineData(FinalRewardType.Medal, "Arena3", "Sprite/Medal/Arena3")]
    [InlineData(FinalRewardType.Emoji, "Hello", "Sprite/EmojiIcon/Hello")]
    public void ARewardFliesAsItsOwnPicture(FinalRewardType type, string id, string sprite)
    {
        bar.UpdatePlayerInfo(new SingleFinalRewardData { rewardType = type, stringParam = id, quantity = 1 });
        Assert.Same(GameSprites.Get(sprite), Assert.Single(screens.Flights).Picture);
    }

    [Fact]
    public void APopupDimsTheBarButForWhatFliesThere()
    {
        Manager.PopupDirectly<OneButtonPopUpPanel>();
        Settle();
        // Being under the popup is not enough: the bar must also lie below the popup's order less
        // BLACK_PANEL_REMOVE_ORDER. The click that follows therefore must not reach the soul
        // amount.
        Assert.True(bar.getNowCanvasOrder() < Manager.nowTopPopupOrder - OverlapUIManager.BLACK_PANEL_REMOVE_ORDER);
        Host.Click(HeadlessHost.MiddleOf(bar.soulScroll.Object));
        Settle();
        Assert.False(Manager.IsPanelExistAndShow<DescriptionPopup>(EUIPanelType.Bar));

        // FadeIn keeps asking this condition as frames pass. While it is true the bar stands above
        // the popup with its add button off; the step after it turns false undoes both.
        var flies = true;
        bar.FadeIn(() => flies);
        Host.Step();
        Assert.Equal((true, false), (bar.getNowCanvasOrder() > Manager.nowTopPopupOrder, bar.addMoneyBtn.Object.Active));
        flies = false;
        Host.Step();
        Assert.Equal((true, true), (bar.getNowCanvasOrder() < Manager.nowTopPopupOrder, bar.addMoneyBtn.Object.Active));
    }

    [Fact]
    public void APressOnAnAmountExplainsIt()
    {
        Host.Click(HeadlessHost.MiddleOf(bar.soulScroll.Object));
        Settle();
        Host.FindText(Localizer.GetLocalization("UIResourceBar", "SoulDesc"));
    }

    [Fact]
    public void ExperienceRisesOverSeveralLevels()
    {
        var strip = StaticDataGetter.Templates.Instantiate(nameof(PlayerDataBar_LvAndExpProgress),
            Manager.Transform)!.GetComponent<PlayerDataBar_LvAndExpProgress>()!;
        var levels = PlayerLevelUpExcelManager.Instance;
        var next = levels.GetDataByLv(2)!.requireExp;
        // Starts one point short of level 2. Of the gain, 1 point completes that level, the
        // requirement of level 3 completes the next, and 3 - 1 = 2 points remain towards level 4,
        // with two level-ups reported on the way.
        strip.UpdateContent(new PlayerDBEntity { AccountLevel = 1, AccountExp = next - 1 });
        Assert.Equal($"{next - 1}/{next}", strip.expText.Content);
        strip.GetExp(levels.GetDataByLv(3)!.requireExp + 3);
        Host.Wait(2.2);
        Assert.Equal(("3", $"2/{levels.GetDataByLv(4)!.requireExp}"), (strip.levelText.Content, strip.expText.Content));
        Assert.Equal(2, screens.LevelUps);

        // At the highest level there is no next requirement, so the text loses its slash part and
        // the strip is full whatever the experience.
        strip.UpdateContent(new PlayerDBEntity { AccountLevel = levels.GetMaxLv, AccountExp = 7 });
        Assert.Equal(("7", 1), (strip.expText.Content, strip.scrollImage.Value));
    }

    private static string Shown(UI_ScrollingNumber number) => number.GetComponent<Text>()!.Content;

    private sealed class SampleScreens : IResourceScreens
    {
        public List<RewardFlight> Flights { get; } = [];

        public List<RewardPlace> Opened { get; } = [];

        public List<RewardPlace> Closed { get; } = [];

        public int LevelUps { get; private set; }

        public PlayerDBEntity Player { get; } = new() { AccountMoney = 1000, AccountSoul = 5 };

        public bool IsTicketShopOpen => false;

        public float FlightGapTime => 0.5f;

        public void Fly(RewardFlight flight) => Flights.Add(flight);

        public Vector3 Open(RewardPlace place, out BorrowedBar? bar)
        {
            bar = null;
            Opened.Add(place);
            return default;
        }

        public void Close(RewardPlace place) => Closed.Add(place);

        public void Receive(RewardPlace place, int quantity) { }

        public void RefreshLevel() { }

        public void ShowLevelUp(int level) => LevelUps++;
    }
}
