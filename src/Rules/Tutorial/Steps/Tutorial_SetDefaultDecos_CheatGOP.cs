namespace ZarnGame;

/// <summary>Gives the default decorations and lays them out.</summary>
public sealed class Tutorial_SetDefaultDecos_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "SetDefaultDecos";

    protected override void Take(PlayerData playerData) =>
        HomelandLayouts.GiveDefault(playerData);
}
