/*
 * Clears the new mark of a character's skins; check collects the records that Apply then changes,
 * so it must run first.
 */
namespace ZarnGame;

/// <summary>The player has looked at new looks of a character.</summary>
public class UpdateNewCharSkinHintGOP(int charId, List<string>? skinModelIDs) : GameOPBase
{
    private List<PlayerOwnedCharSkinDBEntity> skinsThatNeedUpdate = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        var owned = playerData.ownedCharSkin?.GetValueOrDefault(charId) ?? [];
        // Ids that the player doesn't own come back as null, which OfType drops; if no new skin is
        // left, the operation is refused.
        skinsThatNeedUpdate =
            [.. (skinModelIDs ?? []).Select(id => owned.GetValueOrDefault(id)).OfType<PlayerOwnedCharSkinDBEntity>().Where(static skin => skin.IsNew)];
        return skinsThatNeedUpdate.Count > 0 ? GameOPResultCode.Success : GameOPResultCode.NoNeedToUpdateCharSkinHint;
    }

    protected override void Apply(PlayerData playerData)
    {
        foreach (var skin in skinsThatNeedUpdate) skin.IsNew = false;
    }
}
