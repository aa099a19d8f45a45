namespace ZarnGame;

/// <summary>The gold for the first card's level-up.</summary>
public sealed class Tutorial_LevelupCard_Before_CheatGOP() : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag: true)
{
    public const string FLAG_NAME = "LevelupCard_Before";

    protected override void Take(PlayerData playerData) =>
        AddLevelUpMoney(playerData);
}
