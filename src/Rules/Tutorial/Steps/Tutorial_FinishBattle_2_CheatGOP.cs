namespace ZarnGame;

/// <summary>The chest for the second scripted battle.</summary>
public sealed class Tutorial_FinishBattle_2_CheatGOP(bool addSkipFlag) : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag)
{
    public const string FLAG_NAME = "FinishBattle_2_Skip";

    protected override void Take(PlayerData playerData) => ChestType = LaterChestFor(playerData);
}
