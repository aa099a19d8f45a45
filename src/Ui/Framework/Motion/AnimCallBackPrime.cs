/*
 * Forwards five numbered phase calls, besides the show and hide ones inherited from AnimCallBack,
 * each to a public delegate of its own. A phase without a listener passes silently, so a panel
 * sets only those it needs. Assigning with = replaces the listeners already there.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>For clips with five more event callbacks.</summary>
public class AnimCallBackPrime : AnimCallBack
{
    [NotCopied] public Action? AnimCallback_Phase1;
    [NotCopied] public Action? AnimCallback_Phase2;
    [NotCopied] public Action? AnimCallback_Phase3;
    [NotCopied] public Action? AnimCallback_Phase4;
    [NotCopied] public Action? AnimCallback_Phase5;

    public void CallBack_Phase1() => AnimCallback_Phase1?.Invoke();

    public void CallBack_Phase2() => AnimCallback_Phase2?.Invoke();

    public void CallBack_Phase3() => AnimCallback_Phase3?.Invoke();

    public void CallBack_Phase4() => AnimCallback_Phase4?.Invoke();

    public void CallBack_Phase5() => AnimCallback_Phase5?.Invoke();
}
