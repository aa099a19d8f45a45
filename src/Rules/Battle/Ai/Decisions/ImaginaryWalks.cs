namespace ZarnGame;

/// <summary>
/// The positions after walks of different lengths, each the same as <see cref="ImaginaryWalk.Move"/> gives. What the walks have in common is walked
/// only once.
/// </summary>
/// <param name="model">Must not change meanwhile.</param>
public struct ImaginaryWalks(BattleModel model, int walkerIndex, int longest)
{
    private BattleModel? m_way;
    private int m_steps;
    private bool m_hasParted;

    /// <summary>The position after that many steps. It is valid until the next call.</summary>
    /// <param name="steps">At least as many as in the call before.</param>
    public BattleModel After(int steps)
    {
        if (m_way == null) Depart();
        while (m_steps < steps && !m_hasParted) Step();
        if (m_hasParted)
        {
            var copy = model.CopyLazily();
            ImaginaryWalk.Move(copy, copy.players[walkerIndex], steps);
            return copy;
        }
        var end = steps == longest ? m_way! : m_way!.CopyLazily();
        end.players[walkerIndex].isMoving = false;
        ImaginaryWalk.Stay(end, end.players[walkerIndex]);
        return end;
    }

    private void Depart()
    {
        m_way = model.CopyLazily();
        ImaginaryWalk.Depart(m_way, m_way.players[walkerIndex], longest);
        CompareWays();
    }

    private void Step()
    {
        m_steps++;
        if (m_way!.players[walkerIndex] is not { remainStep: > 0, currentSlot: not null } walker) return;
        ImaginaryWalk.Step(m_way, walker);
        CompareWays();
    }

    /// <summary>What ends the longest walk ends the others, too. But where something changes a walk's length, each goes its own way from there.</summary>
    private void CompareWays()
    {
        var walker = m_way!.players[walkerIndex];
        m_hasParted = walker is { remainStep: > 0, currentSlot: not null } && walker.remainStep != longest - m_steps;
    }
}
