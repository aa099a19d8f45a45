/*
 * Applies single rewards to a player's data in memory and notes what changed. Resources and
 * experience go into the player row and raise hasChangePlayer; cards, mission chains and shared
 * gifts go into the lists at the top. Nothing is stored here, so those lists and the flag are how
 * the changes can be found afterwards. A reward whose target is missing, such as a player row or
 * union, leaves no trace.
 */
namespace ZarnGame;

public partial class ApplyFinalRewardGOP
{
    public List<CardDBEntity> newCards { get; } = [];
    public List<CardDBEntity> modifyCards { get; } = [];
    public List<PlayerMissionChainDBEntity> modifyMissionChain { get; } = [];
    public List<UnionOwnedSharedGiftDBEntity> newGuildSharedGifts { get; } = [];

    /// <summary>Draws that are still to be made.</summary>
    public Dictionary<string, int> todoGacha { get; } = [];

    private void AddResource(PlayerData playerData, FinalRewardType type, int quantity)
    {
        if (playerData.playerDBEntity is not { } player) return;
        // The last branch takes each type not named before it, so a new resource type would land
        // on the gacha tickets unless it gets a branch of its own.
        if (type == FinalRewardType.Money) player.AccountMoney = Added(player.AccountMoney);
        else if (type == FinalRewardType.Diamond) player.AccountDiamond = Added(player.AccountDiamond);
        else if (type == FinalRewardType.MissionPoint) player.MissionPoint = Added(player.MissionPoint);
        else if (type == FinalRewardType.Soul) player.AccountSoul = Added(player.AccountSoul);
        else player.AccountGachaTicket = Added(player.AccountGachaTicket);
        hasChangePlayer = true;

        // A negative quantity takes away, but the balance stops at 0: 50 held and -80 given store
        // 0.
        int Added(int held) => Math.Max(0, SaturatedSum(held, quantity));
    }

    /// <summary>Experience beyond the highest level is kept.</summary>
    private void AddExperience(PlayerData playerData, int quantity)
    {
        if (playerData.playerDBEntity is not { } player) return;
        player.AccountExp = SaturatedSum(player.AccountExp, quantity);
        // One grant can raise several levels, as requireExp is the cost of a single step. With 250
        // experience and steps of 100 and 120, the level rises by two and 30 remain. The loop also
        // ends at the highest level or when the next level has no row.
        while (player.AccountLevel < PlayerLevelUpExcelManager.Instance.GetMaxLv
            && PlayerLevelUpExcelManager.Instance.GetNextLevelDataByLv(player.AccountLevel) is { } next
            && player.AccountExp >= next.requireExp)
        {
            player.AccountExp -= next.requireExp;
            player.AccountLevel++;
        }
        hasChangePlayer = true;
    }

    private void AddCard(PlayerData playerData, int cardId, int quantity)
    {
        // A missing table is created and attached to the player, so that a card added below is
        // kept.
        var cards = playerData.playerCard ??= [];
        if (cards.TryGetValue(cardId, out var held))
        {
            // Must be read before the pieces are added, since the test afterwards looks for a
            // change. Only a character card that this grant makes active is marked new.
            var wasInactive = held.ThisIsCharCardAndNotActiveYet();
            held.CardPiece = SaturatedSum(held.CardPiece, quantity);
            if (wasInactive && !held.ThisIsCharCardAndNotActiveYet()) held.IsNew = true;
            // A card added by an earlier grant arrives here the next time, so the same object can
            // be in both newCards and modifyCards.
            modifyCards.Add(held);
            return;
        }
        // An id without a card row, or a rarity without its own row, adds nothing.
        if (BaseCardExcelManager.Instance.GetDataByID(cardId) is not { } row
            || CardRarityExcelManager.Instance.GetDataByRarity(row.rarityType) is not { } rarity) return;
        var card = new CardDBEntity
        {
            PlayerKey = KeyOf(playerData),
            CardID = cardId,
            CardPiece = quantity,
            CardLevel = rarity.minLevel,
            UnlockTime = TimeControl.GetNowTime(),
        };
        // Set after construction because the test reads the finished card. A character card that
        // is not active yet isn't shown as new until a later grant activates it.
        card.IsNew = !card.ThisIsCharCardAndNotActiveYet();
        cards[cardId] = card;
        newCards.Add(card);
    }

    /// <summary>The union hears of it from the server.</summary>
    private void AddSharedGift(PlayerData playerData, string giftId)
    {
        // A player without a union provides no gift.
        if (playerData.playerUnion?.unionDB is not { } union) return;
        newGuildSharedGifts.Add(new UnionOwnedSharedGiftDBEntity
        {
            UnionKey = union.UnionKey,
            ProviderPlayerKey = KeyOf(playerData),
            SharedGiftID = giftId,
            ProvideTime = TimeControl.GetNowTime(),
        });
    }

    private void StartMissionChain(PlayerData playerData, string chainName)
    {
        // Throws on a name that the enum doesn't have, before any data is touched.
        var type = Enum.Parse<EMissionChainType>(chainName);
        var chain = new PlayerMissionChainDBEntity { PlayerKey = KeyOf(playerData), MissionChain_type = type };
        // A chain of a type that the player already has stays as it is, and only one that was
        // really added is reported.
        if ((playerData.missionChain ??= []).TryAdd(type, chain)) modifyMissionChain.Add(chain);
    }
}
