namespace ZarnGame;

// Boards for simulations: they have their own slots, NPCs and map objects, and share effects, start points and camera.
public partial class FullMapData
{
    private MapObjects m_objects = new();

    /// <summary>Set while a lazy copy still refers to the original's map objects.</summary>
    private bool m_sharesObjects;

    /// <summary>The wonders for reading only; a lazy copy doesn't copy them for that.</summary>
    internal Dictionary<int, WonderSundry> WondersToRead => m_objects.Wonders;

    private MapObjects OwnObjects
    {
        get
        {
            if (m_sharesObjects)
            {
                m_objects = m_objects.Clone();
                m_sharesObjects = false;
            }
            return m_objects;
        }
    }

    /// <summary>A new board of this map for one battle model.</summary>
    public FullMapData MakeBoard()
    {
        // No battle changes the stored lists, so all its boards share them.
        var board = (FullMapData)MemberwiseClone();
        board.m_objects = new(originSundryData.Count);
        board.m_sharesObjects = false;
        board.init();
        return board;
    }

    public FullMapData CopyForAI()
    {
        var copy = CopyLazily(owners: null);
        copy.FinishCopy();
        return copy;
    }

    /// <summary>See <see cref="BattleModel.CopyLazily"/>.</summary>
    internal FullMapData CopyLazily(List<PlayerBase>? owners)
    {
        // MemberwiseClone avoids the constructor, which would allocate lists only to discard them.
        var copy = (FullMapData)MemberwiseClone();
        copy.m_board = m_board.CopyLazily(owners);
        copy.m_sharesObjects = true;
        return copy;
    }

    internal void FinishCopy()
    {
        m_board.FinishCopy();
        m_objects = OwnObjects;
    }

    private sealed class MapObjects(int capacity = 0)
    {
        public readonly Dictionary<int, SundryObjectBase> All = new(capacity);
        public readonly Dictionary<int, WonderSundry> Wonders = new(capacity);

        public void Place(int index, SundryObjectBase sundry)
        {
            All[index] = sundry;
            if (sundry is WonderSundry wonder) Wonders[index] = wonder;
        }

        public MapObjects Clone()
        {
            var clone = new MapObjects(All.Count);
            foreach (var (index, sundry) in All) clone.Place(index, sundry.Clone());
            return clone;
        }
    }
}
