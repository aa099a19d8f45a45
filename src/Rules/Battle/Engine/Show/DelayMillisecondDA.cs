/*
 * Carries a pause in whole milliseconds, whereas WaitSecDA takes fractional seconds.
 */
namespace ZarnGame;

public class DelayMillisecondDA : DisplayActionBase
{
    public int Millisecond;

    public DelayMillisecondDA(int millisecond) => Millisecond = millisecond;
}
