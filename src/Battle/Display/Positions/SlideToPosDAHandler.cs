/*
 * Slides a player's token slot by slot along the path that MapDistanceComputer finds in the slide
 * direction, then turns it and sets it on the target slot.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player slides along the track.</summary>
public class SlideToPosDAHandler : ClientDAHandlerBase<SlideToPosDA>
{
    private const float MOVE_TIME_FOR_ONE_SLOT = 0.15f;

    protected override IEnumerator ExecuteDAInternal(SlideToPosDA action, ClientBattleControllerBase controller)
    {
        var character = controller.FindCharacter(action.playerIndex, this);
        var (from, to) = (action.nowSlot, action.targetSlot);
        // The range is the sum of both coordinate differences: from (2, 3) to (5, 4) it is 4.
        var range = new DistanceStruct(EDistanceRule.Front, Math.Abs(from.x - to.x) + Math.Abs(from.y - to.y));
        var path = MapDistanceComputer.GetAllowPosition(controller.runtimeModel.mapData, from, action.slideDirection, range);
        // Each leg runs from the entry before to this one, so a path with fewer than two entries
        // skips the slide and the token goes straight to its target below.
        for (var i = 1; i < path.Count; i++)
        {
            var way = new SlotStep(path[i - 1].x, path[i - 1].y, path[i].x, path[i].y);
            yield return SlotStep.Run(MOVE_TIME_FOR_ONE_SLOT, share => character.Transform.LocalPosition = way.At(share));
        }
        character.SetRotation(character.playerBaseData.currentDirection);
        character.SetToZarnGamePosition(to.x, to.y);
        FinishHandler(action);
    }
}
