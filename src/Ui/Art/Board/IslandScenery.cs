using System.Numerics;

namespace ZarnGame.Ui;

/// <summary>Where things stand on an island. The same plan and theme give the same island on every machine.</summary>
public sealed class IslandScenery
{
    private const float Cell = BoardSpace.CellSize;

    private readonly BoardPlan plan;
    private readonly IslandTheme theme;
    private uint random;

    private IslandScenery(BoardPlan plan, IslandTheme theme)
    {
        this.plan = plan;
        this.theme = theme;
        random = (uint)(plan.Width * 7919 + plan.Depth * 104729 + plan.Slots.Count * 31 + theme.Tall.Count) | 1;
        (Clearing, ClearingRadius) = FindClearing();
        PlantMiddle();
        PlantBorder();
    }

    /// <summary>Things from the far ones to the near ones.</summary>
    public List<(string Name, Vector3 Place, float Size)> Things { get; } = [];

    /// <summary>Places in the turf for flowers and grass.</summary>
    public List<Vector3> Flowers { get; } = [];

    /// <summary>The middle of the largest open place.</summary>
    public Vector3 Clearing { get; }

    /// <summary>0 when there is no room.</summary>
    public float ClearingRadius { get; }

    public static IslandScenery For(BoardPlan plan, IslandTheme theme)
    {
        IslandScenery scenery = new(plan, theme);
        scenery.Things.Sort((one, other) => (one.Place.X - one.Place.Z).CompareTo(other.Place.X - other.Place.Z));
        return scenery;
    }

    private (Vector3 Middle, float Radius) FindClearing()
    {
        var best = (Middle: default(Vector3), Radius: 0f);
        for (var x = 0f; x <= plan.Width - 1; x += .5f)
        {
            for (var z = 0f; z <= plan.Depth - 1; z += .5f)
            {
                var radius = RoomAt(new Vector3(x, 0, z) * Cell);
                // Of equal places the one nearest to the board's middle.
                if (radius > best.Radius + .1f || radius > best.Radius - .1f && Apart(x, z) < Vector3.Distance(best.Middle, plan.Middle))
                    best = (new Vector3(x, 0, z) * Cell, radius);
            }
        }
        return best.Radius < 8 ? default : best with { Radius = Math.Min(best.Radius - 1.5f, 15.2f) };

        float Apart(float x, float z) => Vector3.Distance(new Vector3(x, 0, z) * Cell, plan.Middle);
    }

    /// <summary>How far it is to the next slot's or wonder's edge.</summary>
    private float RoomAt(Vector3 place)
    {
        var room = float.MaxValue;
        for (var x = 0; x < plan.Width; x++)
        {
            for (var z = 0; z < plan.Depth; z++)
            {
                if (plan.IsFree(x, z)) continue;
                var away = Vector3.Max(Vector3.Abs(place - new Vector3(x, 0, z) * Cell) - new Vector3(Cell / 2, 0, Cell / 2), Vector3.Zero);
                room = Math.Min(room, away.Length());
            }
        }
        return room;
    }

    private void PlantMiddle()
    {
        for (var x = 0; x < plan.Width; x++)
        {
            for (var z = 0; z < plan.Depth; z++)
            {
                var place = new Vector3(x * Cell + Next(-2, 2), 0, z * Cell + Next(-2, 2));
                if (!plan.IsFree(x, z) || Vector3.Distance(place, Clearing) < ClearingRadius + 3) continue;
                // A tall thing hides what lies behind it on the screen.
                var hides = !plan.IsFree(x - 1, z + 1) || !plan.IsFree(x - 1, z) || !plan.IsFree(x, z + 1);
                var what = Next(0, 1);
                if (what < .34f) Flowers.Add(place);
                else if (hides || what < .6f) Put(theme.Low, place, .75f, 1);
                else Put(theme.Tall, place, .75f, .95f);
            }
        }
    }

    private void PlantBorder()
    {
        var (right, far) = ((plan.Width - 1) * Cell, (plan.Depth - 1) * Cell);
        const float Away = 10.5f;
        for (var way = 4f; way < far + 4; way += Next(6, 10)) PlantBehind(new(-Away + Next(-1, 1), 0, way));
        for (var way = 4f; way < right; way += Next(6, 10)) PlantBehind(new(way, 0, far + Away + Next(-1, 1)));
        for (var way = 8f; way < right; way += Next(14, 22)) Flowers.Add(new(way, 0, -8));
        for (var way = 8f; way < far; way += Next(14, 22)) Flowers.Add(new(right + 8, 0, way));
    }

    private void PlantBehind(Vector3 place)
    {
        if (Vector3.Distance(place, Clearing) < ClearingRadius + 3) return;
        var what = Next(0, 1);
        if (what < .5f) Put(theme.Tall, place, .75f, 1);
        else if (what < .8f) Put(theme.Low, place, .7f, .95f);
        else Flowers.Add(place);
    }

    private void Put(IReadOnlyList<string> names, Vector3 place, float smallest, float largest)
    {
        if (names.Count == 0) return;
        var (name, size) = (names[(int)Next(0, names.Count - .01f)], Next(smallest, largest));
        if (IsClear(place, names == theme.Tall ? 9 : 6)) Things.Add((name, place, size));
        else if (RoomAt(place) > 4) Flowers.Add(place);
    }

    /// <summary>Scenery is part of the island's picture, so a slot behind it on the screen would be drawn over it.</summary>
    /// <param name="reach">How far behind its foot, along both axes, the thing covers the ground.</param>
    private bool IsClear(Vector3 place, float reach)
    {
        for (var behind = 0f; behind <= reach; behind += 1.5f)
        {
            if (RoomAt(place + new Vector3(-behind, 0, behind)) < 2.4f) return false;
        }

        return true;
    }

    private float Next(float from, float to)
    {
        random ^= random << 13;
        random ^= random >> 17;
        random ^= random << 5;
        return from + (to - from) * ((random >> 8) / 16777216f);
    }
}
