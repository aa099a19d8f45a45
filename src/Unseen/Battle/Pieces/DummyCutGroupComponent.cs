/*
 * Registers one shared EventCut with DummyCut for each cut name, however many components bear it.
 * One member answers for the group: its handlers hang on the shared cut and play or refresh the
 * _cut of each member. When it leaves, another takes over the same cut; the last to leave removes
 * it from DummyCut.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Several objects that perform one step together: it is over when the slowest has ended.</summary>
public class DummyCutGroupComponent : DummyCutComponent
{
    public bool _isAutoAdd = true;

    /// <summary>The step that this member answers for, for the whole group.</summary>
    [NotCopied] private EventCut? _cacheEvent;

    /// <summary>
    /// Has a key just as long as the group has members. _gropuCut gains and loses the key at the
    /// same steps, so RemoveCut reads it without a check.
    /// </summary>
    private static readonly WorldLocal<Dictionary<string, List<DummyCutGroupComponent>>> _groups = new(static () => []);

    private static readonly WorldLocal<Dictionary<string, EventCut>> _gropuCut = new(static () => []);

    protected override void OnCreated()
    {
        if (_isAutoAdd) AddCut();
    }

    protected override void OnDestroyed() => RemoveCut();

    public void AddCut()
    {
        if (!_groups.Value.TryGetValue(_cutName, out var members))
        {
            _groups.Value[_cutName] = members = [];
            // The first member answers; later ones just join the list, and their _cacheEvent stays
            // null.
            Answer(_gropuCut.Value[_cutName] = new EventCut());
        }
        members.Add(this);
        Log.Info($"[DummyCutGroupComponent.OnEnable] {_cutName} {members.Count}");
    }

    public void RemoveCut()
    {
        if (_groups.Value.TryGetValue(_cutName, out var members))
        {
            // Must come before the choice of a successor, or members[0] could be the one that
            // leaves.
            members.Remove(this);
            var shared = _gropuCut.Value[_cutName];
            if (members.Count == 0)
            {
                _groups.Value.Remove(_cutName);
                _gropuCut.Value.Remove(_cutName);
                DummyCut.RemoveRealCut(_cutName, shared);
                Log.Info($"[DummyCutGroupComponent.OnDisable] {_cutName} Clear");
            }
            else if (ReferenceEquals(_cacheEvent, shared))
            {
                members[0].Answer(shared);
                Log.Info($"[DummyCutGroupComponent.OnDisable] {_cutName} Replace");
            }
        }
        // Members that don't answer have no handlers to take off, nor has one whose cut was
        // removed before it is destroyed.
        if (_cacheEvent is null) return;
        _cacheEvent.PlayEvent -= ExecuteCuts;
        _cacheEvent.RefreshEvent -= RefreshfeCuts;
        _cacheEvent = null;
    }

    public Task ExecuteCuts(CancellationToken cancel)
    {
        // Starts all plays before waiting for any, so they overlap.
        Task[] plays = [.. _groups.Value[_cutName].ConvertAll(member => member._cut.Play(cancel))];
        Log.Info($"[DummyCutGroupComponent.ExecuteCuts] {_cutName} {plays.Length}");
        return Task.WhenAll(plays);
    }

    public void RefreshfeCuts()
    {
        foreach (var member in _groups.Value[_cutName]) member._cut.Refresh();
    }

    private void Answer(EventCut cut)
    {
        _cacheEvent = cut;
        cut.PlayEvent += ExecuteCuts;
        cut.RefreshEvent += RefreshfeCuts;
        DummyCut.AddRealCut(_cutName, cut);
    }
}
