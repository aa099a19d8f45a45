/*
 * Runs a random but repeatable life for a crowd of objects and checks after each move that the
 * hooks came in a legal order and that the flags agree with them. The test sets Life.Current for
 * each seed, then alternates a random Act, a Check, a Step and a stricter Check. Each Creature
 * enters itself in Everybody and reports its hooks to Note, which writes them down and sometimes
 * acts again from inside the hook. Failures name the seed, which is enough to replay the same run.
 */
using System.Text.RegularExpressions;
using Engine;

/// <summary>Objects that switch, move, copy and destroy each other at random, mostly from within their hooks.</summary>
public partial class RandomLifeTests : WorldFixture
{
    /// <summary>
    /// The whole history must match from start to end. An empty one belongs to a component that was
    /// never created; "created on off on" fits, while "created on on" or a hook after "destroyed"
    /// does not.
    /// </summary>
    [GeneratedRegex("^(created( on off)*( on)?( destroyed)?)?$")]
    private static partial Regex RightOrder();

    [Fact]
    public void HooksAlternateAndFlagsAgreeWhateverHooksDo()
    {
        for (var seed = 0; seed < 300; seed++)
        {
            // Current has to be set before Make, because a Creature takes its Life while it is
            // constructed.
            var life = Life.Current = new Life(seed);
            for (var i = 0; i < 4; i++) life.Make(null);
            for (var i = 0; i < 12; i++)
            {
                life.Act();
                life.Check();
                Step();
                life.Check(settled: true);
            }
            // With hooks still acting, the clean-up could make new objects or move some out of the
            // roots listed here, and somebody would be left.
            life.IsQuiet = true;
            foreach (var root in World.Roots.ToArray()) root.DestroyNow();
            life.Check();
            Assert.True(life.Everybody.TrueForAll(thing => thing == null), $"Seed {seed}: somebody is left");
        }
    }

    private sealed class Life(int seed)
    {
        [ThreadStatic] public static Life Current = null!;

        private readonly RandomSource random = new(seed);
        private int depth;

        /// <summary>Hooks do nothing any more.</summary>
        public bool IsQuiet { get; set; }

        public List<Creature> Everybody { get; } = [];

        public void Make(Transform? parent)
        {
            var thing = new SceneObject($"{Everybody.Count}", parent);
            thing.AddComponent<Creature>();
            if (Pick(2) == 0) thing.AddComponent<Creature>();
        }

        public void Note(Creature who, string hook)
        {
            who.Hooks.Add(hook);
            // About one hook in three acts. The depth limit lets Act nest four levels deep through
            // hooks, at depths 0 to 3, so chains of hooks setting off hooks come to an end.
            if (IsQuiet || depth > 3 || Pick(3) > 0) return;
            depth++;
            Act();
            depth--;
        }

        public void Act()
        {
            // Destroyed things stay in Everybody and compare equal to null, so only living ones
            // are picked. Both picks may be the same thing.
            var living = Everybody.FindAll(thing => thing != null);
            if (living.Count == 0) return;
            var (one, other) = (living[Pick(living.Count)], living[Pick(living.Count)]);
            switch (Pick(11))
            {
                case 0 or 1:
                    one.Object.Active = !one.Object.Active;
                    break;
                case 2:
                    one.Enabled = !one.Enabled;
                    break;
                // The guard avoids hanging an object under its own descendant. When a guard fails
                // no case matches, and this turn does nothing.
                case 3 or 4 when !other.Transform.IsChildOf(one.Transform):
                    one.Transform.SetParent(other.Transform);
                    break;
                case 5:
                    one.Transform.SetParent(null);
                    break;
                case 6:
                    one.Transform.SiblingIndex = Pick(3);
                    break;
                case 7:
                    EngineObject.Destroy(Pick(3) == 0 ? one : one.Object);
                    break;
                case 8:
                    if (Pick(3) == 0) one.DestroyNow();
                    else one.Object.DestroyNow();
                    break;
                // The limit is tested before making, so a single copy of a large subtree may still
                // pass 40.
                case 9 when Everybody.Count < 40:
                    Make(one.Transform);
                    break;
                case 10 when Everybody.Count < 40:
                    SceneObject.Instantiate(one.Object, other.Transform);
                    break;
            }
        }

        public void Check(bool settled = false)
        {
            foreach (var thing in Everybody)
            {
                var hooks = string.Join(' ', thing.Hooks);
                var isGone = thing == null;
                Assert.True(RightOrder().IsMatch(hooks), $"Seed {seed}: {hooks}");
                // Among the four hook names only "on" ends in these letters, so the history tells
                // whether the component should be active. This is asked of destroyed things too,
                // which must answer false.
                Assert.True(thing!.IsActiveAndEnabled == hooks.EndsWith("on"), $"Seed {seed}: active {thing.IsActiveAndEnabled} after {hooks}");
                // A thing destroyed before it was ever created has no history and hears no
                // "destroyed" either.
                Assert.True(isGone ? hooks is "" || hooks.EndsWith("destroyed") : !hooks.EndsWith("destroyed"), $"Seed {seed}: gone {isGone} after {hooks}");
                if (isGone) continue;

                var whole = thing.Object;
                var shouldBeOn = whole.Active && (whole.Parent is not { } parent || parent.ActiveInHierarchy);
                Assert.True(whole.ActiveInHierarchy == shouldBeOn, $"Seed {seed}: {whole.Path} should be {shouldBeOn}");
                // Inside a frame a component may lag behind its switches, so this agreement is
                // demanded only after a Step.
                if (settled) Assert.True(thing.IsActiveAndEnabled == (thing.Enabled && shouldBeOn), $"Seed {seed}: {thing} after {hooks}");
            }
        }

        private int Pick(int count) => (int)(random.Next() * count);
    }

    private sealed class Creature : Component
    {
        /// <summary>
        /// A copy made by Instantiate must keep its own values here; sharing the Hooks list would
        /// mix two histories into one.
        /// </summary>
        [NotCopied] private readonly Life life = Life.Current;

        public Creature() => life.Everybody.Add(this);

        [field: NotCopied]
        public List<string> Hooks { get; } = [];

        protected override void OnCreated() => life.Note(this, "created");

        protected override void OnEnabled() => life.Note(this, "on");

        protected override void OnDisabled() => life.Note(this, "off");

        /// <summary>
        /// Acts in each frame without passing through Note, so nothing is written into the history.
        /// </summary>
        protected override void OnFrame() => life.Act();

        protected override void OnDestroyed() => life.Note(this, "destroyed");
    }
}
