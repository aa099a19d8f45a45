/*
 * Carries its milliseconds like DelayMillisecondDA, but as a type of its own, so previews can be
 * paced separately.
 */
namespace ZarnGame;

/// <summary>A pause in previews.</summary>
public class SimulationDelayDA : DisplayActionBase
{
    public int Millisecond;

    public SimulationDelayDA(int millisecond) => Millisecond = millisecond;
}
