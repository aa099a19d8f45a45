namespace ZarnGame;

/// <summary>Adds two numbers: the smallest operation there is, for trying out the way to the server.</summary>
public class SampleGOP(int unsignedValue1, int unsignedValue2) : GameOPBase
{
    public int plusResult { get; private set; }

    public override GameOPResultCode check(PlayerData playerData) =>
        unsignedValue1 < 0 || unsignedValue2 < 0 ? GameOPResultCode.SampleRequestNeedsPositiveNumber : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) => plusResult = unsignedValue1 + unsignedValue2;
}
