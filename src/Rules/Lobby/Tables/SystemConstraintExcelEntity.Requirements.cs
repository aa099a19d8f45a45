/*
 * Decides whether a player may use a feature. The row names its requirements in checkAttributes;
 * CheckIfPlayerQualified passes them one by one to Meets, stops at the first that fails and builds
 * the player's text from it. SystemAvalibleByPlayer and GetErrorCode look only at the row's
 * general switch.
 */
namespace Morvia.Game.Entity;

public partial class SystemConstraintExcelEntity
{
    /// <summary>Whether the player meets all of the row's requirements.</summary>
    /// <param name="text">The reason shown to the player if not.</param>
    /// <param name="conditionName">The first requirement that isn't met.</param>
    public bool CheckIfPlayerQualified(PlayerData playerData, out string text, out string conditionName)
    {
        // The order of the list decides which reason the player sees. An empty list qualifies
        // everyone, since even systemAvalible counts here only when listed.
        foreach (var requirement in checkAttributes)
        {
            if (Meets(playerData, requirement, out int value)) continue;
            conditionName = requirement;
            text = string.Format(Localizer.GetLocalization(textCategory, requirement), value);
            return false;
        }
        text = conditionName = "";
        return true;
    }

    public bool CheckIfPlayerQualified(PlayerData playerData) => CheckIfPlayerQualified(playerData, out _, out _);

    /// <summary>Currently independent of the player.</summary>
    public bool SystemAvalibleByPlayer(PlayerDBEntity? player) => systemAvalible;

    public GameOPResultCode GetErrorCode(PlayerDBEntity? player) =>
        SystemAvalibleByPlayer(player) ? GameOPResultCode.Success : GameOPResultCode.SystemNotFinishedError;

    /// <param name="value">For the player's text: what is asked for, or how many battles are missing.</param>
    private bool Meets(PlayerData playerData, string requirement, out int value)
    {
        // A missing player record is replaced by a new one, so the requirements are compared with
        // its initial values.
        var player = playerData.playerDBEntity ?? new PlayerDBEntity();
        switch (requirement)
        {
            case nameof(systemAvalible):
                value = 0;
                return systemAvalible;
            case nameof(levelConstraintMin):
                value = levelConstraintMin;
                return player.AccountLevel >= value;
            case nameof(highestELOConstraint):
                value = highestELOConstraint;
                return player.HighestELO >= value;
            case nameof(totalGamePlayRequire):
                // With 10 battles required and 7 played, value is 3 and the text can name it; from
                // 10 played on it is 0 or less and the requirement is met.
                value = totalGamePlayRequire - player.TotalPlayCount;
                return value <= 0;
            case nameof(totalGameWinRequire):
                value = totalGameWinRequire - player.WinCount;
                return value <= 0;
            case nameof(showInTutorialMode):
                value = 0;
                // Only a row that is hidden during the tutorial makes the player finish it first.
                return showInTutorialMode || playerData.CheckEcoTutorialFinish();
            default:
                // The names are matched with nameof, so renaming one of these properties without
                // changing the table ends here.
                throw new InvalidOperationException($"Feature {id} asks for {requirement}, which is no requirement");
        }
    }
}
