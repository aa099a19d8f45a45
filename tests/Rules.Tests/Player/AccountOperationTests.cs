/*
 * Runs account operations on small PlayerData records and checks both the result code and what
 * changed in the record. Each operation takes its arguments in the constructor and acts when
 * execute is given the data; some also expose what they updated. The class constructor loads the
 * shipped content before each case, because the tests look up prices, skins, items and chests
 * there instead of fixing their ids.
 */
namespace ZarnGame;

public class AccountOperationTests
{
    public AccountOperationTests() => ShippedContent.Load();

    /// <summary>
    /// The escapes are characters that show nothing on screen. A name made of nothing else is
    /// refused, yet the joiner U+200D is accepted inside an emoji. "Old " counts as the current
    /// name, so surrounding spaces do not make a new one.
    /// </summary>
    [Theory]
    [InlineData("Ada", GameOPResultCode.Success)]
    [InlineData(" ", GameOPResultCode.NameNotValidError)]
    [InlineData("\u200B\u200D\uFE0F", GameOPResultCode.NameNotValidError)]
    [InlineData("\u3164\u2800", GameOPResultCode.NameNotValidError)]
    [InlineData("👩\u200D🚀", GameOPResultCode.Success)]
    [InlineData("Old", GameOPResultCode.ChangeToSameName)]
    [InlineData("Old ", GameOPResultCode.ChangeToSameName)]
    [InlineData("ADMINna", GameOPResultCode.NameNotValidError)]
    [InlineData("xPlayer123", GameOPResultCode.NameNotValidError)]
    [InlineData("player123", GameOPResultCode.Success)]
    public void NamesKeepToTheRules(string name, GameOPResultCode expected)
    {
        var data = new PlayerData { playerDBEntity = new PlayerDBEntity { AccountName = "Old", IsFirstTimeToChangeName = true } };
        Assert.Equal(expected, new PlayerChangeNameGOP(name).execute(data));
        var isChanged = expected == GameOPResultCode.Success;
        // A refusal must leave both the old name and the first-time flag alone; otherwise a player
        // would lose the free change to a mistyped name.
        Assert.Equal((isChanged ? name : "Old", !isChanged), (data.playerDBEntity.AccountName, data.playerDBEntity.IsFirstTimeToChangeName));
    }

    /// <summary>
    /// A number the enum does not define comes out as its digits. Should several enum members share
    /// a number, Enum.ToString does not promise which name it picks, so the expected names are
    /// fixed here.
    /// </summary>
    [Theory]
    [InlineData(-1904, "S2SRoom_NoDataToFinish")]
    [InlineData(-3101, "StoryMode_CharacterNotMatchStageConstrain")]
    [InlineData(-3102, "StoryMode_ExcelNotExist")]
    [InlineData(-3103, "StoryMode_StageIsLocked")]
    [InlineData(-99999, "-99999")]
    public void AResultNumberHasOneName(int number, string name) => Assert.Equal(name, ((GameOPResultCode)number).GetName());

    [Fact]
    public void TheSecondNameHasAPrice()
    {
        var price = GameDefinitions.Instance.PLAYER_EDIT_NAME_COST_DIAMOND;
        // One diamond short of the price: the first change still succeeds because it costs
        // nothing, and the second is refused.
        var data = new PlayerData { playerDBEntity = new PlayerDBEntity { AccountDiamond = price - 1 } };
        Assert.Equal(GameOPResultCode.Success, new PlayerChangeNameGOP("Ada").execute(data));
        Assert.Equal(GameOPResultCode.NotEnoughDiamondError, new PlayerChangeNameGOP("Bea").execute(data));
        data.playerDBEntity.AccountDiamond = price;
        Assert.Equal(GameOPResultCode.Success, new PlayerChangeNameGOP("Bea").execute(data));
        // Exactly the price is enough and leaves 0. The count is 2, so the refused attempt was not
        // counted.
        Assert.Equal((0, 2), (data.playerDBEntity.AccountDiamond, data.playerSetting!.EditNameCount));
    }

    [Fact]
    public void TheDefaultLookOfAWonderShowsWhenNoOtherIsInUse()
    {
        var type = WonderSkinExcelManager.Instance.GetAllWonderType()[0];
        var standard = WonderSkinExcelManager.Instance.GetDefaultSkinId(type);
        var data = new PlayerData();
        Assert.Equal(GameOPResultCode.ChangeWonderSkin_ExcelNotExist, new ChangePlayerWonderSkinGOP("none").execute(data));
        // A player without any skin of this type already shows the default, so choosing it again
        // is refused.
        Assert.Equal(GameOPResultCode.ChangeWonderSkin_IsInUse, new ChangePlayerWonderSkinGOP(standard).execute(data));
        data.ownedWonderSkin[type] = new() { ["mine"] = new() { wonderSkinID = "mine", IsActive = true } };
        Assert.Equal("mine", data.GetWonderSkinInUse()[type]);
        // The default can be chosen although the player's table holds no entry for it; "mine" then
        // stops being the one in use.
        Assert.Equal(GameOPResultCode.Success, new ChangePlayerWonderSkinGOP(standard).execute(data));
        Assert.Equal(standard, data.GetWonderSkinInUse()[type]);
    }

    [Fact]
    public void TheDefaultDiceComeBack()
    {
        var data = new PlayerData { ownedDice = new() { ["mine"] = new() { IsActive = true } } };
        Assert.Equal("mine", data.GetNowActiveDiceModelID());
        var change = new ChangePlayerDiceSkinGOP("Default");
        Assert.Equal(GameOPResultCode.Success, change.execute(data));
        // The owned dice held no "Default" entry before the change, yet it succeeds and
        // updateDiceDB holds a single record.
        Assert.Equal(("Default", 1), (data.GetNowActiveDiceModelID(), change.updateDiceDB.Count));
        Assert.Equal(GameOPResultCode.NotValidDiceSkinIDError, new ChangePlayerDiceSkinGOP("none").execute(data));
    }

    [Fact]
    public void TheDefaultLookShowsWhenNoOtherIsInUse()
    {
        // Must be a character with a default model in the shipped content, or the lookup below has
        // nothing to return.
        const int Hero = 1011;
        var standard = CharacterModelExcelManager.Instance.GetDefaultModelExcel(Hero).CharModelID;
        // Skins are keyed first by character and then by model id, so the active one is found per
        // character.
        var data = new PlayerData { ownedCharSkin = new() { [Hero] = new() { ["mine"] = new() { charModelID = "mine", IsActive = true } } } };
        Assert.Equal("mine", data.GetNowActiveCharSkinID(Hero));
        Assert.Equal(GameOPResultCode.Success, new ChangePlayerCharSkinGOP(Hero, standard).execute(data));
        Assert.Equal(standard, data.GetNowActiveCharSkinID(Hero));
        Assert.Equal(GameOPResultCode.NotValidCharSkinIDError, new ChangePlayerCharSkinGOP(Hero, "none").execute(data));
    }

    [Fact]
    public void AMasterKeyFinishesEveryChest()
    {
        // The key is found by its effect, so the test survives a change of item ids; First throws
        // if no row has that effect.
        var key = PlayerItemExcelManager.Instance.GetList().First(row => row.ItemEffectType == EItemEffectType.OpenAllChest);
        // A chest that needs waiting time is required, since the key has to finish a chest that is
        // not yet complete.
        var type = ChestMainExcelManager.Instance.GetList().First(row => row.requireTime > TimeSpan.Zero).chestType;
        var data = new PlayerData { playerChest = new() { [1] = new() { ChestTypeID = type, ActiveStatus = EChestActiveStatus.IsOpening } } };
        // Neither a key nor a usable chest exists at this point, and the missing item is what gets
        // reported.
        Assert.Equal(GameOPResultCode.PlayerHaveNoItemError, new UsePlayerItemGOP(key.itemID, 1).execute(data));
        data.playerItems[key.itemID] = new PlayerItemDBEntity { ItemID = key.itemID, itemNum = 2 };
        // The chest that is already opening does not count as one to finish, so the key is
        // refused.
        Assert.Equal(GameOPResultCode.NoChestCanUseForMasterKeyError, new UsePlayerItemGOP(key.itemID, 1).execute(data));
        data.playerChest[2] = new() { ChestTypeID = type };
        // Three exceeds the two keys held. Counts below one must be refused before any
        // subtraction: 2 - (-5) would leave 7 keys, and int.MinValue overflows when negated.
        foreach (var count in (int[])[3, 0, -5, int.MinValue])
            Assert.Equal(GameOPResultCode.PlayerHaveNoItemError, new UsePlayerItemGOP(key.itemID, count).execute(data));
        Assert.Equal(GameOPResultCode.Success, new UsePlayerItemGOP(key.itemID, 1).execute(data));
        Assert.True(data.playerChest[2].IsChestCountComplete);
        // One of two keys is gone, so the refused attempts above used up nothing.
        Assert.Equal(1, data.playerItems[key.itemID].itemNum);
    }

    [Fact]
    public void AQueuedChestCountsAlready()
    {
        var type = ChestMainExcelManager.Instance.GetList().First(row => row.requireTime > TimeSpan.Zero);
        // The start lies ten minutes ahead, as for a chest waiting its turn, and still it reports
        // that it is counting down.
        var chest = new ChestDBEntity { ChestTypeID = type.chestType, ActiveStatus = EChestActiveStatus.Cycle_Countdown,
            ChestStartTime = TimeControl.GetNowTime().AddMinutes(10) };
        Assert.Equal((true, false), (chest.IsCountingDown, chest.IsChestCountComplete));
        // With the whole required time behind it the chest is complete, although ActiveStatus was
        // not touched: both answers come from the clock.
        chest.ChestStartTime = TimeControl.GetNowTime() - type.requireTime;
        Assert.Equal((false, true), (chest.IsCountingDown, chest.IsChestCountComplete));
    }

    [Fact]
    public void LookingAtThingsMakesThemOld()
    {
        var data = new PlayerData { ownedDice = new() { ["red"] = new() { IsNew = true } }, playerCard = new() { [1] = new() { CardID = 1, IsNew = true } } };
        // An unknown id is passed over as long as another one has a hint to clear. The repeat
        // finds nothing new and says so with its own code.
        Assert.Equal(GameOPResultCode.Success, new UpdateNewDiceSkinHintGOP(["red", "none"]).execute(data));
        Assert.Equal(GameOPResultCode.NoNeedToUpdateDiceSkinHint, new UpdateNewDiceSkinHintGOP(["red"]).execute(data));
        var cards = new UpdateCardsHintGOP([1, 2]);
        cards.execute(data);
        // Card 2 is not owned and is left out of the list silently, whereas CancelNewCardFlagGOP
        // below fails on the same ids.
        Assert.Equal([1], cards.cardIDListThatNeedUpdate);
        Assert.False(data.playerCard[1].IsNew || data.ownedDice["red"].IsNew);
        Assert.Equal(GameOPResultCode.CantFindCardError, new CancelNewCardFlagGOP([1, 2]).execute(data));
    }
}
