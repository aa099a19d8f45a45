/*
 * Puts things that a player can own, from emojis to medals, into the dictionaries of PlayerData
 * and notes the touched records in lists. ApplyOneFinal calls these methods after CheckValid has
 * passed, so the lookups of table rows here expect a row. Unique things go in through TryAdd and
 * are noted only if it succeeds. Countable things are either raised in place and put in a modify
 * list, or created and put in a new list. The lists fill up over all rewards of one operation, so
 * a record created by one reward and raised by a later one stands in both.
 */
namespace ZarnGame;

// Rewards that can be owned only once; a duplicate changes nothing.
public partial class ApplyFinalRewardGOP
{
    public List<EmojiDBEntity> newEmojis { get; } = [];
    public List<PlayerItemDBEntity> newPlayerItems { get; } = [];
    /// <summary>
    /// A held record is added at each change, so two rewards for one item list it twice; both
    /// entries are the same object with the final count.
    /// </summary>
    public List<PlayerItemDBEntity> modifyPlayerItems { get; } = [];
    public List<ProfilePhotoDBEntity> newProfilePhotos { get; } = [];
    public List<PlayerOwnedDiceDBEntity> newDiceSkinList { get; } = [];
    public List<PlayerOwnedCharSkinDBEntity> newCharSkinList { get; } = [];
    public List<PlayerOwnedWonderDBEntity> newWonderSkinList { get; } = [];
    public List<PlayerOwnedDecoDBEntity> newPlayerOwnedDeco { get; } = [];
    public List<PlayerOwnedDecoDBEntity> modifyPlayerOwnedDeco { get; } = [];
    public List<PlayerOwnedDecoPiecesDBEntity> newPlayerOwnedDecoPieces { get; } = [];
    public List<PlayerOwnedDecoPiecesDBEntity> modifyPlayerOwnedDecoPieces { get; } = [];
    public List<PlayerOwnedMedalDBEntity> newPlayerMedals { get; } = [];
    public List<PlayerOwnedMedalDBEntity> modifyPlayerMedals { get; } = [];

    private void AddEmoji(PlayerData playerData, string id)
    {
        var emoji = new EmojiDBEntity { PlayerKey = KeyOf(playerData), EmojiID = id, isGet = true };
        // TryAdd leaves an owned emoji as it is and returns false; the record made above is then
        // dropped and not reported.
        if ((playerData.playerEmoji ??= []).TryAdd(id, emoji)) newEmojis.Add(emoji);
    }

    private void AddPhoto(PlayerData playerData, int id)
    {
        var photo = new ProfilePhotoDBEntity { PlayerKey = KeyOf(playerData), ProfilePhotoID = id };
        if ((playerData.playerProfilePhoto ??= []).TryAdd(id, photo)) newProfilePhotos.Add(photo);
    }

    private void AddItem(PlayerData playerData, string id, int quantity)
    {
        // A held item keeps its record and only the count moves, down if the quantity is negative.
        // A record whose count reaches zero stays in the dictionary.
        if (playerData.playerItems.TryGetValue(id, out var held))
        {
            held.itemNum = SaturatedSum(held.itemNum, quantity);
            modifyPlayerItems.Add(held);
            return;
        }
        var item = new PlayerItemDBEntity { PlayerKey = KeyOf(playerData), ItemID = id, itemNum = quantity };
        playerData.playerItems[id] = item;
        newPlayerItems.Add(item);
    }

    private void AddCharacterSkin(PlayerData playerData, string id)
    {
        // Skins are held in two levels, by the character's card and then by the skin's id, so the
        // card has to come from the model row first.
        var character = CharacterModelExcelManager.Instance.GetDataByID(id)!.charCardID;
        var characters = playerData.ownedCharSkin ??= [];
        // The first skin of a character needs an inner dictionary, which is also stored in the
        // outer one; otherwise the skin added below would be lost.
        if (!characters.TryGetValue(character, out var skins)) characters[character] = skins = [];
        var skin = new PlayerOwnedCharSkinDBEntity { PlayerKey = KeyOf(playerData), charModelID = id, unlockedTime = TimeControl.GetNowTime(), IsNew = true };
        if (skins.TryAdd(id, skin)) newCharSkinList.Add(skin);
    }

    private void AddDice(PlayerData playerData, string id)
    {
        var dice = new PlayerOwnedDiceDBEntity { PlayerKey = KeyOf(playerData), diceID = id, unlockedTime = TimeControl.GetNowTime(), IsNew = true };
        if ((playerData.ownedDice ??= []).TryAdd(id, dice)) newDiceSkinList.Add(dice);
    }

    private void AddWonderSkin(PlayerData playerData, string id)
    {
        // CheckValid lets through only wonder skins that have a row and aren't default ones, hence
        // the lookup without a null check.
        var type = WonderSkinExcelManager.Instance.GetDataByID(id)!.wonderType;
        if (!playerData.ownedWonderSkin.TryGetValue(type, out var skins)) playerData.ownedWonderSkin[type] = skins = [];
        var skin = new PlayerOwnedWonderDBEntity { PlayerKey = KeyOf(playerData), wonderSkinID = id, unlockedTime = TimeControl.GetNowTime(), IsNew = true };
        if (skins.TryAdd(id, skin)) newWonderSkinList.Add(skin);
    }

    private void AddDecoration(PlayerData playerData, string id, int quantity)
    {
        var decorations = playerData.playerOwnedDecoData ??= [];
        if (decorations.TryGetValue(id, out var held))
        {
            held.ownAmount = SaturatedSum(held.ownAmount, quantity);
            modifyPlayerOwnedDeco.Add(held);
            return;
        }
        var decoration = new PlayerOwnedDecoDBEntity { PlayerKey = KeyOf(playerData), decoID = id, ownAmount = quantity };
        decorations[id] = decoration;
        newPlayerOwnedDeco.Add(decoration);
    }

    private void AddDecorationPieces(PlayerData playerData, string id, int quantity)
    {
        // Pieces are counted apart from whole decorations, though both go by the decoration's id.
        // Nothing here turns pieces into a decoration.
        var pieces = playerData.playerOwnedDecoPiecesData ??= [];
        if (pieces.TryGetValue(id, out var held))
        {
            held.ownedPieces = SaturatedSum(held.ownedPieces, quantity);
            modifyPlayerOwnedDecoPieces.Add(held);
            return;
        }
        var owned = new PlayerOwnedDecoPiecesDBEntity { PlayerKey = KeyOf(playerData), decoID = id, ownedPieces = quantity };
        pieces[id] = owned;
        newPlayerOwnedDecoPieces.Add(owned);
    }

    /// <summary>A duplicate of a permanent medal is counted; a timed one starts again, either beside the first or replacing it.</summary>
    private void AddMedal(PlayerData playerData, string id, int quantity)
    {
        var row = MedalExcelManager.Instance.GetDataByID(id)!;
        var now = TimeControl.GetNowTime();
        if (!playerData.playerMedals.TryGetValue(id, out var medals)) playerData.playerMedals[id] = medals = [];
        // Only a timed medal with CanDuplicate gets past this once one is held; in the other cases
        // the first record takes the added count.
        if (medals.Count > 0 && (row.IsForever || !row.CanDuplicate))
        {
            medals[0].Count = SaturatedSum(medals[0].Count, quantity);
            if (!row.IsForever)
            {
                medals[0].StartTime = now;
                // The new end is counted from now, not from the old end: with a duration of 10, a
                // medal got at 0 and again at 6 ends at 16, not 20.
                medals[0].EndTime = now + row.Duration;
            }
            modifyPlayerMedals.Add(medals[0]);
            return;
        }
        // EndTime is filled in for permanent medals too, so it alone doesn't tell whether a medal
        // runs out; the row's IsForever does.
        var medal = new PlayerOwnedMedalDBEntity { PlayerKey = KeyOf(playerData), MedalID = id,
            Count = quantity, StartTime = now, EndTime = now + row.Duration };
        medals.Add(medal);
        newPlayerMedals.Add(medal);
    }
}
