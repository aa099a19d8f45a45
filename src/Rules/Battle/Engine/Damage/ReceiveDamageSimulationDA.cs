namespace ZarnGame;

/// <summary>Damage in a preview: it changes the model like real damage, and its number is shown over a dummy of the receiver.</summary>
public class ReceiveDamageSimulationDA(int receiver, Guid dummyGuid, DamageData dealt, string specialCase = "")
    : ReceiveDamageDA(receiver, dealt, specialCase)
{
    public int PlayerIndex => playerIndex;

    public Guid DummyGuid { get; } = dummyGuid;

    public DamageData Damage => damage;

    public string SpecialCase => special_case;

    /// <summary><c>null</c> until the action has been applied to a model.</summary>
    public DamageData? FinalDamage => finalDamage;

    public bool IsDeath => isDeath;

    public override bool shouldRecordDA => false;

    public override bool ShouldCheckDeath => subActions.Exists(static action => action.ShouldCheckDeath);
}
