/*
 * Switches the player's existing entry on or off at a given time. check demands a season, an open
 * sign-up phase and an entry record; Apply then changes that record, and execute turns a success
 * into the code for signing in or out.
 */
namespace ZarnGame;

/// <summary>Signs a player up for the tournament, or out again.</summary>
public class KnockoutSignUpGOP(bool isSignIn, DateTime checkTime) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.knockoutData is not { seasonData: { } season } data) return GameOPResultCode.KnockOut_NotExist;
        if (data.GetTimeRule(season.currentTimeStatus) is not { FunctionRule: EKnockoutFunction.SignUp }) return GameOPResultCode.KnockOut_NotInSignUpState;
        // The stored phase and the phase at checkTime must both be sign-up, since the stored one
        // need not match the clock.
        if (data.GetTimeRule(checkTime) is not { FunctionRule: EKnockoutFunction.SignUp }) return GameOPResultCode.KnockOut_NotInSignUpTime;
        // A missing table row gives null, which matches neither rule and so ends in
        // KnockOut_YouHaveNoRight.
        var hasKnownRule = season.GetExcel()?.GetRuleExcel()?.SignableRule is EKnockoutSignRule.FairFightRank or EKnockoutSignRule.SomePlayers;
        return hasKnownRule && data.playerSignUpData != null ? GameOPResultCode.Success : GameOPResultCode.KnockOut_YouHaveNoRight;
    }

    public override GameOPResultCode execute(PlayerData playerData)
    {
        var result = base.execute(playerData);
        return !result.IsGeneralSuccsess() ? result : isSignIn ? GameOPResultCode.Knockout_SignInSuccess : GameOPResultCode.Knockout_SignOutSuccess;
    }

    protected override void Apply(PlayerData playerData)
    {
        // Relies on check, which has ruled out null for both.
        var sign = playerData.knockoutData!.playerSignUpData!;
        sign.isSignUp = isSignIn;
        sign.SignUpTime = checkTime;
    }
}
