/*
 * Replaces the player's self-introduction with a text that must be visible and, unless the caller
 * says that this has been checked, free of banned words. Without an account record Apply changes
 * nothing.
 */
namespace ZarnGame;

/// <param name="isServerCheck">True if banned words have already been checked.</param>
public class ChangePlayerSelfIntroductionGOP(string? newSelfIntro, bool isServerCheck = false) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (!TypedText.IsVisible(newSelfIntro)) return GameOPResultCode.SelfIntroductionNotValidError;
        return isServerCheck || BanWordExcelManager.Instance.IsValidString(newSelfIntro) ? GameOPResultCode.Success : GameOPResultCode.HasFobbidenWords;
    }

    protected override void Apply(PlayerData playerData)
    {
        if (playerData.playerDBEntity is { } player) player.SelfIntroduction = newSelfIntro!;
    }
}
