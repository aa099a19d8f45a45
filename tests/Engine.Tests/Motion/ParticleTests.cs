/*
 * Checks the particle system by counting its particles, reading their positions and speeds, and
 * looking at drawn pixels. Make puts a configured system on a new object, where it starts at once,
 * so the bursts of time 0 are there before the first frame. Step then moves the world on by frames
 * of 1/60 s, and Draw also renders a picture whose pixels can be read.
 */
using System.Numerics;
using Engine;

public class ParticleTests : PictureFixture
{
    [Fact]
    public void ABurstFliesFadesAndTellsItsEndOnce()
    {
        MakeCamera();
        var system = Make(new ParticleSystem { Bursts = [new(0, 10), new(0.1f, 5)], Duration = 0.2f, Life = 0.3f, Finished = () => Calls.Add("finished") });
        Assert.Equal(10, system.Particles.Length);
        Step(7);
        Assert.Equal(15, system.Particles.Length);
        // Now 20 frames, about 0.33 s, have passed. The first ten died at 0.3 s, but the five sent
        // at 0.1 s live until 0.4 s and keep the system playing beyond its Duration of 0.2 s.
        Step(13);
        Assert.Equal(5, system.Particles.Length);
        Assert.True(system.IsPlaying);
        Assert.False(World.IsIdle);
        Step(20);
        Assert.Equal(["finished"], Calls);
        Assert.True(World.IsIdle);

        system.Play();
        // Stopping and clearing counts as an end too, and the next frame reports it.
        system.Stop(clear: true);
        Step();
        Assert.Equal(["finished", "finished"], Calls);

        // Switched off it ends in silence, also for whoever uses it again.
        system.PlaysAtOnce = false;
        system.Play();
        system.Object.SetActive(false);
        system.Object.SetActive(true);
        Step(2);
        Assert.Equal(2, Calls.Count);
    }

    [Fact]
    public void ALongFrameSendsAllThatWasDueUpToTheMost()
    {
        var system = Make(new ParticleSystem { Rate = 40, Loop = true, Duration = 0.1f, Bursts = [new(0, 1)], Life = 10, Most = 20 });
        Step(seconds: 0.25);
        // The rate sends 40 * 0.25 = 10, and the burst comes at the start of each round, at 0, 0.1
        // and 0.2 s, which makes 13. Nothing dies within a Life of 10, so later frames run into
        // Most.
        Assert.Equal(13, system.Particles.Length);
        Step(20);
        Assert.Equal(20, system.Particles.Length);
    }

    [Fact]
    public void FrozenOnesStandAndRealTimeIgnoresTheTimeScale()
    {
        var system = Make(new ParticleSystem { Bursts = [new(0, 1)], StartSpeed = 2, Spread = 0, Life = 10 });
        Step(30);
        // Half a second at speed 2 is one unit, straight up by default.
        Assert.Equal(1, system.Particles[0].Position.Y, 3);
        system.Speed = 0;
        Step(30);
        Assert.Equal(1, system.Particles[0].Position.Y, 3);
        system.Speed = 1;
        World.Clock.TimeScale = 0;
        Step(30);
        Assert.Equal(1, system.Particles[0].Position.Y, 3);
        system.RealTime = true;
        Step(30);
        Assert.Equal(2, system.Particles[0].Position.Y, 3);
    }

    [Fact]
    public void SmokeStaysBehindAMovingObjectAndASeedRepeatsItself()
    {
        var smoke = Make(new ParticleSystem { Bursts = [new(0, 3)], StartSpeed = 0, Life = 9, StaysBehind = true,
            Seed = 5, Shape = EmitterShape.Disc, ShapeSize = new Vector2(4, 2) });
        var place = smoke.Particles[0].Position;
        smoke.Transform.Position = new Vector3(3, 0, 7);
        Step();
        // Positions are relative to the object. To stay where it was in the world, a particle must
        // move by the opposite of the object's step.
        Assert.Equal(place - new Vector2(3, 0), smoke.Particles[0].Position);
        // Playing again starts the random numbers from the same Seed, so the first particle gets
        // the same place relative to the object.
        smoke.Play();
        Assert.Equal(place, smoke.Particles[0].Position);
    }

    [Fact]
    public void ParticlesShowTheirShapeAndColourWhereTheyAre()
    {
        var camera = MakeCamera();
        Make(new ParticleSystem
        {
            Bursts = [new(0, 1)],
            StartSpeed = 2,
            Direction = 0,
            Spread = 0,
            Life = 2,
            Size = 2,
            Angle = 45,
            Drawn = "M0,0H1V1H0Z",
            ColorOverLife = Curve.Parse("0:1,0,0,1 1:0,0,1,1"),
        });
        Draw();
        // A square of 2 units about (0, 0), standing on its corner: 20 pixels are a unit.
        Assert.InRange(Pixel(160, 90).Red, 250, 255);
        // This pixel lies 18 right and 18 up from the middle. An upright square would reach 20
        // each way and cover it, but the turned one ends where both distances add up to about 28.
        Assert.Equal(camera.Background, Pixel(178, 72));
        // After one second of a Life of 2 the square is 2 units, or 40 pixels, to the right and
        // half way from red to blue. The ranges leave room for a frame of ageing, about 2 per
        // channel.
        Draw(60);
        Assert.Equal(camera.Background, Pixel(160, 90));
        var half = Pixel(200, 90);
        Assert.InRange(half.Red, 125, 130);
        Assert.InRange(half.Blue, 125, 130);
    }

    [Fact]
    public void ABurstCanPartItsSpreadEvenly()
    {
        var ring = Make(new ParticleSystem { Bursts = [new(0, 4)], Even = true, StartSpeed = 10, Life = 9, Spread = 360 });

        // Atan2 gives angles from -180 to 180, sorted here since the order of sending does not
        // matter. Each of the four stands in the middle of its own 90 degrees, so the two ends of
        // a full circle do not meet in one direction.
        var angles = ring.Particles.ToArray().Select(particle => MathF.Atan2(particle.Velocity.Y, particle.Velocity.X) * 180 / MathF.PI).Order().ToArray();
        Assert.Equal([-135, -45, 45, 135], angles.Select(angle => (int)MathF.Round(angle)));
    }

    private static ParticleSystem Make(ParticleSystem system) => (ParticleSystem)new SceneObject("sparks").AddComponent(system);
}
