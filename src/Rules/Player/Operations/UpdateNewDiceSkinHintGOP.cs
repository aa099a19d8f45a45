/*
 * Clears the new mark of dice: check replaces the list of records to change, and Apply works
 * through that list.
 */
namespace ZarnGame;

/// <summary>The player has looked at new dice.</summary>
public class UpdateNewDiceSkinHintGOP(List<string>? skinModelIDs) : GameOPBase
{
    private List<PlayerOwnedDiceDBEntity> skinsThatNeedUpdate = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        var owned = playerData.ownedDice ?? [];
        // OfType drops the nulls of dice not owned, and dice seen already are filtered out, so
        // repeating a request is refused.
        skinsThatNeedUpdate =
            [.. (skinModelIDs ?? []).Select(id => owned.GetValueOrDefault(id)).OfType<PlayerOwnedDiceDBEntity>().Where(static dice => dice.IsNew)];
        return skinsThatNeedUpdate.Count > 0 ? GameOPResultCode.Success : GameOPResultCode.NoNeedToUpdateDiceSkinHint;
    }

    protected override void Apply(PlayerData playerData)
    {
        foreach (var dice in skinsThatNeedUpdate) dice.IsNew = false;
    }
}
