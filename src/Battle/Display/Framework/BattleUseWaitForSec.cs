using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A routine's wait in a battle: real time, shorter the faster the player lets battles run.</summary>
public sealed class BattleUseWaitForSec(float seconds) : IEnumerator
{
    private readonly double _endTime =
        Clock.RealTime + seconds / ClientBattleControllerBase.BattleAnimSpeed / (ClientBattleControllerBase.Instance?.PlaybackSpeed ?? 1);

    public bool keepWaiting => _endTime > Clock.RealTime;

    object? IEnumerator.Current => null;

    bool IEnumerator.MoveNext() => keepWaiting;

    void IEnumerator.Reset() { }
}
