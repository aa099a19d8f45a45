/*
 * Moves its object along linked cells in a routine, a bit each frame. SetCurrentGrid must come
 * before Move; on each arrival Walk shifts curGrid to prevGrid, and Next chooses by the two.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Walks from cell to cell, never straight back.</summary>
public class Test_Move : Component
{
    private const float Speed = 10;
    /// <summary>
    /// A squared distance: 0.05 * 0.05 = 0.0025.
    /// </summary>
    private const float Near = .0025f;

    [NotCopied] private SingleGrid? curGrid;
    [NotCopied] private SingleGrid? prevGrid;

    [field: NotCopied]
    public int stepLeft { get; private set; }

    public void SetCurrentGrid(SingleGrid grid) => curGrid = grid;

    public void Move(int step)
    {
        stepLeft = step;
        if (step > 0 && Next() != null) StartRoutine(Walk());
    }

    /// <summary>
    /// The first neighbour that isn't the cell just left; null at a dead end, which ends the walk
    /// early.
    /// </summary>
    private SingleGrid? Next() => curGrid == null ? null : curGrid.neighbours.Find(cell => cell != prevGrid);

    private IEnumerator Walk()
    {
        while (stepLeft > 0 && Next() is { } goal)
        {
            while (Vector3.DistanceSquared(Transform.Position, goal.vectorPosition) > Near)
            {
                var way = goal.vectorPosition - Transform.Position;
                // The cap of 1 keeps a long frame from overshooting the goal. With a FrameTime of
                // 0.1 and 10 units to go, the share is 0.1.
                Transform.Position += way * Math.Min(1, Speed * Clock.FrameTime / way.Length());
                yield return null;
            }
            Transform.Position = goal.vectorPosition;
            prevGrid = curGrid;
            curGrid = goal;
            stepLeft--;
        }
    }
}
