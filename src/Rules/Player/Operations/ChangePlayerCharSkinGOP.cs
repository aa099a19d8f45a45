/*
 * Validates a skin choice, then moves the active mark from the old skin's record to the new one
 * and collects the changed records.
 */
namespace ZarnGame;

/// <summary>Selects a character's skin. The default skin needs no record: it shows when no other is in use.</summary>
public class ChangePlayerCharSkinGOP(int charID, string charSkinIDToChange) : GameOPBase
{
    /// <summary>The records that it has changed.</summary>
    public List<PlayerOwnedCharSkinDBEntity> updateCharSkinDB { get; } = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (CharacterModelExcelManager.Instance.GetDataByID(charSkinIDToChange) is not { } row || row.charCardID != charID)
            return GameOPResultCode.NotValidCharSkinIDError;
        // A default skin passes without being owned; others need a record.
        return row.IsDefaultModel || Skins(playerData).ContainsKey(charSkinIDToChange) ? GameOPResultCode.Success : GameOPResultCode.NotOwnedCharSkinError;
    }

    protected override void Apply(PlayerData playerData)
    {
        // Read before any mark changes, since it names the record to switch off. Choosing the
        // active skin again changes nothing.
        var active = playerData.GetNowActiveCharSkinID(charID);
        if (active == charSkinIDToChange) return;
        Use(playerData, active, isActive: false);
        Use(playerData, charSkinIDToChange, isActive: true);
    }

    private void Use(PlayerData playerData, string skinId, bool isActive)
    {
        // A default skin may have no record. Going from owned skin A to such a default switches A
        // off, skips the default and lists only A.
        if (!Skins(playerData).TryGetValue(skinId, out var skin)) return;
        skin.IsActive = isActive;
        updateCharSkinDB.Add(skin);
    }

    private Dictionary<string, PlayerOwnedCharSkinDBEntity> Skins(PlayerData playerData)
    {
        var characters = playerData.ownedCharSkin ??= [];
        // Stores a new empty table if the character has none, so even check can add one to the
        // player's data.
        return characters.TryGetValue(charID, out var skins) ? skins : characters[charID] = [];
    }
}
