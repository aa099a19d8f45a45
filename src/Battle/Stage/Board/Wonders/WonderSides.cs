namespace ZarnGame.Battle;

/// <summary>Pictures in the colours of a wonder's owner end with these names.</summary>
public static class WonderSides
{
    private static readonly string[] Names = ["Player", "Rival"];

    /// <summary>In the colours of the four seats.</summary>
    private static readonly string[] SeatNames = ["PartyPlayer", "PartyRival", "RivalBlue", "RivalYellow"];

    /// <summary>Where each side has a colour of its own.</summary>
    public static string OfRace(int race) => SeatNames[race];

    /// <summary>The side in a two-sided battle; <c>null</c> for a third team.</summary>
    public static string? InDuel(ClientBattleControllerBase controller, int race)
    {
        if (controller.IsSpectated) return Names[controller.battleSetting.playerInfoList[0].belongRace == race ? 0 : 1];
        if (controller.UseSelfAsLeftSideUI) return Names[controller.IsOwnRace(race) ? 0 : 1];
        return race is 0 or 1 ? Names[race] : null;
    }
}
