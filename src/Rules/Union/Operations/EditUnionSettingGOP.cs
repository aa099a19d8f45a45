/*
 * Checks an edit of the union's settings and, for a new name, takes diamonds and writes the name
 * locally. Texts and the right to edit are checked for each edit; price, the right to rename and a
 * changed name only when isEditName is set.
 */
namespace ZarnGame;

/// <summary>Pays for a new name and writes it. The other settings come back with the server's union update.</summary>
public sealed class EditUnionSettingGOP(UnionDBEntity dbEntity, bool isEditName) : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (playerData.playerUnion?.unionDB is not { } union) return GameOPResultCode.NotUnionMemberError;
        if (!OwnTitle(playerData).CanEditSetting()) return GameOPResultCode.NoAuthorityError;
        if (CheckTexts(dbEntity) is var texts and not GameOPResultCode.Success) return texts;
        if (!isEditName) return GameOPResultCode.Success;
        if (playerData.playerDBEntity!.AccountDiamond < Definitions.UNION_EDIT_NAME_COST_DIAMOND) return GameOPResultCode.NotEnoughDiamondError;
        if (!OwnTitle(playerData).CanEditName()) return GameOPResultCode.NoAuthorityError;
        // The comparison is exact, so a name that differs only in case counts as new, while the
        // same name is refused before anything is paid.
        return dbEntity.Name == union.Name ? GameOPResultCode.NameNotValidError : GameOPResultCode.Success;
    }

    /// <summary>
    /// Relies on what check has established: the union and its unionDB must exist here, or the name
    /// cannot be written.
    /// </summary>
    protected override void Apply(PlayerData playerData)
    {
        if (!isEditName) return;
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, Definitions.UNION_EDIT_NAME_COST_DIAMOND);
        playerData.playerUnion!.unionDB!.Name = dbEntity.Name;
    }
}
