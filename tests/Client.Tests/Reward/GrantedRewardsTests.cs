/*
 * Shows rewards in the popup for granted rewards and looks for the expected words among its texts.
 * The constructor enters the game world, opens the popup on a bare canvas and waits until it
 * rests; each test then fills it by Init or SetInfoPanel and reads Texts.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class GrantedRewardsTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly GetRewardEventPopup popup;

    public GrantedRewardsTests()
    {
        GameWorld.Enter();
        popup = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>()).PopupDirectly<GetRewardEventPopup>()!;
        host.WaitUntilQuiet();
    }

    /// <summary>
    /// The texts are collected anew at each reading, so a test sees what its own call has put
    /// there.
    /// </summary>
    private IEnumerable<string> Texts => popup.Object.GetComponentsInChildren<Text>().Select(static text => text.Content);

    public void Dispose() => host.Dispose();

    /// <summary>
    /// A row gives the kind, the id, and the table category of its name. The text's key is the id
    /// unless a row names another, as money does with Gold0; the pieces of a decoration also have
    /// their own wording around the name.
    /// </summary>
    [Theory]
    [InlineData(FinalRewardType.Money, "", "ShopItemNameCategory", "Gold0")]
    [InlineData(FinalRewardType.Medal, "Arena3", "UIMedalName")]
    [InlineData(FinalRewardType.Decoration, "Cottage", "UIHomeLandItemName")]
    [InlineData(FinalRewardType.DecorationPieces, "Cottage", "UIHomeLandItemName", null, "{0} piece")]
    [InlineData(FinalRewardType.DiceSkin, "Candy", "DiceSkinNameCate")]
    [InlineData(FinalRewardType.WonderSkin, "TacticCenter_CakeKeep", "WonderSkinName")]
    [InlineData(FinalRewardType.CharacterSkin, "Zephine_Midnight", "CharSkinName")]
    public void EachKindOfRewardHasACellThatNamesIt(FinalRewardType type, string id, string category, string? textId = null, string format = "{0}")
    {
        var name = string.Format(format, Localizer.GetLocalization(category, textId ?? id));
        popup.Init(new() { rewards = [new() { rewardType = type, stringParam = id, quantity = 2 }] });
        // Part of a text is enough, as a cell may show more than the name.
        Assert.Contains(Texts, text => text.Contains(name, StringComparison.Ordinal));
    }

    [Fact]
    public void AGiftsCardsBearTheRangeOfTheirNumber()
    {
        // A real card from the tables is needed, because the cell has to look it up.
        var hero = BaseCardExcelManager.Instance.ChestCardsOf(CardRarityType.character, 10)[0];
        List<ShopSlotItemDBEntity> items = [ShopSlotItemDBEntity.Of(EShopItemType.Money, 6000), ShopSlotItemDBEntity.Of(EShopItemType.Card, 16, hero)];
        popup.SetInfoPanel(new() { shopMainId = "ArenaUp10", sequence = 1, itemList = items }, "ArenaUp10");
        // The card is the second item of the first gift in the sequence, which is what the ending
        // 1_2 of the row's id matches.
        var row = GiftItemExcelManager.Instance.GetDataByID("ArenaUp10_1_2")!;
        // The casts cut off fractions: a ratio of 1.5 with a least value of 3 gives 4.5, hence 4.
        // The range comes from the table's row, not from the 16 cards in the list.
        int least = (int)(row.ratio * row.cardRuleExcel!.minValue), most = (int)(row.ratio * row.cardRuleExcel.maxValue);
        Assert.Contains($"{Counts.Times(least)}-{Counts.Times(most)}", Texts);
        Assert.Contains("6000", Texts);
    }
}
