/*
 * Picks out what a player has in use: character skin, dice, wonder skins, medals and buffs. The
 * looks go through LastActive, which yields one active entry or nothing, and each caller then
 * supplies its own default. The medal queries share one filter and differ only in the time
 * condition they pass to it. Results are worked out from the loaded dictionaries at each call.
 */
namespace ZarnGame;

// Where several looks are in use by mistake, the one with the greatest id counts: a dictionary's own order differs between client and server.
public partial class PlayerData
{
    private const string DefaultDice = "Default";

    public string GetNowActiveCharSkinID(int charCardID) =>
        LastActive(ownedCharSkin?.GetValueOrDefault(charCardID), static skin => skin.IsActive).Value?.charModelID
        ?? CharacterModelExcelManager.Instance.GetDefaultModelExcel(charCardID).CharModelID;

    public string GetNowActiveDiceModelID() =>
        LastActive(ownedDice, static dice => dice.IsActive).Key ?? DefaultDice;

    /// <summary>
    /// The types come from the skin table, not from what is owned, so a type without an active skin
    /// still gets an entry with its default.
    /// </summary>
    public Dictionary<EWonderType, string> GetWonderSkinInUse() =>
        WonderSkinExcelManager.Instance.GetAllWonderType().ToDictionary(
            static type => type,
            type => LastActive(ownedWonderSkin.GetValueOrDefault(type), static skin => skin.IsActive).Value?.wonderSkinID
                ?? WonderSkinExcelManager.Instance.GetDefaultSkinId(type));

    public Dictionary<string, List<PlayerOwnedMedalDBEntity>> GetNowActiveMedal()
    {
        var now = TimeControl.GetNowTime();
        return Medals((medal, row) => row.IsForever || medal.StartTime < now && now < medal.EndTime);
    }

    public Dictionary<string, List<PlayerOwnedMedalDBEntity>> GetPastMedal()
    {
        var now = TimeControl.GetNowTime();
        // Covers both sides of the period: a timed medal that starts tomorrow is returned as well
        // as one that ended yesterday.
        return Medals((medal, row) => !row.IsForever && (medal.StartTime > now || medal.EndTime < now));
    }

    public List<PlayerBuffDBEntity> GetActivePlayerBuffs(EPlayerBuffType type, DateTime time) =>
        [.. playerBuffs.Values.Where(buff => buff.excel?.BuffType == type && buff.EndTime >= time)];

    public Dictionary<EPlayerBuffType, List<PlayerBuffDBEntity>> GetActiveBattleWinPlayerBuffs()
    {
        var now = TimeControl.GetNowTime();
        // The type check also drops buffs without an excel row, since null matches none of the
        // three types; the grouping below relies on that. A type with no running buff has no key
        // in the result.
        return playerBuffs.Values
            .Where(buff => buff.EndTime >= now && buff.excel?.BuffType is EPlayerBuffType.BattleWin_AdditionalChest
                or EPlayerBuffType.BattleWin_AdditionalResource
                or EPlayerBuffType.BattleWin_AdditionalCharPiece)
            .GroupBy(static buff => buff.excel!.BuffType)
            .ToDictionary(static buffs => buffs.Key, static buffs => buffs.ToList());
    }

    private Dictionary<string, List<PlayerOwnedMedalDBEntity>> Medals(Func<PlayerOwnedMedalDBEntity, MedalExcelEntity, bool> fits)
    {
        var medals = new Dictionary<string, List<PlayerOwnedMedalDBEntity>>();
        foreach (var (key, owned) in playerMedals)
        {
            // A medal whose row is missing or disabled is in neither list, whatever its dates.
            var found = owned.FindAll(medal => medal.excel is { IsEnable: true } row && fits(medal, row));
            if (found.Count > 0) medals[key] = found;
        }
        return medals;
    }

    /// <summary>Key and value are <c>null</c> if no look is active.</summary>
    private static KeyValuePair<string, TLook> LastActive<TLook>(Dictionary<string, TLook>? looks, Func<TLook, bool> isActive) =>
        (looks ?? []).Where(look => isActive(look.Value)).OrderBy(static look => look.Key, StringComparer.Ordinal).LastOrDefault();
}
