using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>Renames the player; the first time is free. Whoever has chosen a name isn't asked for one at the next start.</summary>
/// <param name="isServerCheck">True if banned words have already been checked.</param>
public class PlayerChangeNameGOP(string? newName, bool isServerCheck = false) : GameOPBase
{
    private const string ReservedStart = "admin";

    /// <summary>Nobody would see a blank before or after it.</summary>
    private readonly string? newName = newName?.Trim();

    private bool isDiamondCheck;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (!TypedText.IsVisible(newName)) return GameOPResultCode.NameNotValidError;
        if (!isServerCheck && !BanWordExcelManager.Instance.IsValidString(newName)) return GameOPResultCode.NameHasFobbidenWords;
        if (newName == playerData.playerDBEntity?.AccountName) return GameOPResultCode.ChangeToSameName;
        if (newName.StartsWith(ReservedStart, StringComparison.OrdinalIgnoreCase) || IsLikeDefaultName(newName)) return GameOPResultCode.NameNotValidError;

        isDiamondCheck = playerData.playerSetting?.EditNameCount >= GameDefinitions.Instance.PLAYER_EDIT_NAME_FREE_COUNT;
        return isDiamondCheck && playerData.playerDBEntity?.AccountDiamond < GameDefinitions.Instance.PLAYER_EDIT_NAME_COST_DIAMOND
            ? GameOPResultCode.NotEnoughDiamondError
            : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        if (playerData.playerDBEntity is { } player)
        {
            player.AccountName = newName!;
            player.IsFirstTimeToChangeName = false;
        }
        if (!playerData.HasFlag(GameDefinitions.Instance.FIRST_CHANGE_NAME_FLAG)) playerData.SetFlag(GameDefinitions.Instance.FIRST_CHANGE_NAME_FLAG, "true");
        if (playerData.playerSetting is { } setting) setting.EditNameCount++;
        if (isDiamondCheck) DiamondReduce(playerData);
    }

    protected virtual void DiamondReduce(PlayerData playerData) =>
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, GameDefinitions.Instance.PLAYER_EDIT_NAME_COST_DIAMOND);

    /// <summary>Whether the name has the form that new accounts get before they choose one.</summary>
    private static bool IsLikeDefaultName(string name) =>
        Regex.IsMatch(name, $"{Regex.Escape(GameDefinitions.Instance.DEFAULT_ACCOUNT_NAME)}[0-9]{{3}}");
}
