namespace ZarnGame;

/// <summary>What feature buttons ask about the player. The game answers once somebody has logged in.</summary>
public interface IFeatureLocks
{
    /// <summary>The player meets all that the row asks for.</summary>
    /// <param name="reason">Else why not, for the player.</param>
    /// <param name="requirement">And the name of the first requirement that isn't met.</param>
    bool IsQualified(SystemConstraintExcelEntity feature, out string reason, out string requirement);

    bool HasPlayerFlag(string name);

    /// <summary>Remembered with the account; nobody waits for the answer.</summary>
    void SetPlayerFlag(string name, string value);

    /// <summary>Flags of this device.</summary>
    IDictionary<string, string> TemporaryFlags { get; }
}
